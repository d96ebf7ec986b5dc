namespace EmberWilds;

/// <summary>Drivable car.</summary>
public partial class playerDriveCar : Component;
