namespace EmberWilds.SpaceShooter;

/// <summary>The chaser: flies after the ship and never fires.</summary>
public sealed class SmallEnemy : SmallEnemyBase
{
    /// <summary>Where it flies to now.</summary>
    public Vector2 pos;

    /// <summary>A new aim is on its way.</summary>
    public bool go;

    /// <summary>Units in a frame of 35 a second.</summary>
    public float speed;

    /// <summary>Seconds between two aims.</summary>
    public float active;

    public void Init() => NotBuilt.Yet();

    public void GoActive() => NotBuilt.Yet();
}
