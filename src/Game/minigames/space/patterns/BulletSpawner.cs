namespace EmberWilds.SpaceShooter;

/// <summary>Fires single bullets at a steady pace: at the ship, anywhere, or one way.</summary>
public class BulletSpawner : BulletSpawnerBase
{
    public SceneObject? template;
    public float timer,
        interval = 1;

    /// <summary>Shots left; -1 = without end.</summary>
    public int count = -1;

    /// <summary>Units a second, or two numbers with a comma between which each shot draws its own.</summary>
    public string speed = "8";

    public override void UpdateSpawner() => NotBuilt.Yet();
}
