namespace EmberWilds.SpaceShooter;

public class BulletSpawnerBase : Component
{
    /// <summary>A name for those who build the scene; the game doesn't read it.</summary>
    public string id = "";
    public bool automatically = true;

    public virtual void UpdateSpawner() { }

    protected override void LateUpdate()
    {
        if (automatically)
            UpdateSpawner();
    }
}
