namespace EmberWilds.SpaceShooter;

public class BulletSpawnerBase : Component
{
    /// <summary>A label for content.</summary>
    public string id = "";
    public bool automatically = true;

    public virtual void UpdateSpawner() { }

    protected override void LateUpdate()
    {
        if (automatically)
            UpdateSpawner();
    }
}
