namespace EmberWilds;

/// <summary>Drivable car.</summary>
public partial class playerDriveCar : Component
{
    /// <summary>It goes back to its place when the player comes back after a death.</summary>
    public bool isResetPos;
}
