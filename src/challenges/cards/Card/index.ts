export { BASE_CARD_HEIGHT, CardContainer, type CardContainerProps } from './CardContainer';
export { CardBody } from './CardBody';
export { CardFooter } from './CardFooter';
export { CardTitle } from './CardTitle';
