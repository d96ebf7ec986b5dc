namespace EmberWilds;
