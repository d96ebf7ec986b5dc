namespace EmberWilds.SpaceShooter;

/// <summary>Fires in every frame in which a shot is due, or when its owner says so.</summary>
public class BulletSpawnerBase : Component
{
    /// <summary>A label for content. The game itself doesn't use it.</summary>
    public string id = "";
    public bool automatically = true;

    public virtual void UpdateSpawner() { }

    protected override void LateUpdate()
    {
        if (automatically)
            UpdateSpawner();
    }
}
