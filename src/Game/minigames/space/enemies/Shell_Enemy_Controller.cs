namespace EmberWilds.SpaceShooter;

/// <summary>The shell enemy: turns to the ship, comes nearer in hops, and fires.</summary>
public sealed class Shell_Enemy_Controller : SmallEnemyBase
{
    /// <summary>Where it hops to now.</summary>
    public Vector2 pos;

    /// <summary>A new aim is on its way.</summary>
    public bool go;

    /// <summary>Seconds between shots.</summary>
    public float ratio = 2;

    /// <summary>Units in a frame of 35 a second.</summary>
    public float speed;

    public void Init() => NotBuilt.Yet();

    public void GoActive() => NotBuilt.Yet();
}
