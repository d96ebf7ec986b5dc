namespace EmberWilds;

