Console.WriteLine("EmberWilds");
