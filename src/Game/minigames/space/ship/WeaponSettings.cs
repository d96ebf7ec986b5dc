namespace EmberWilds.SpaceShooter;

/// <summary>Settings of the cannons at the ship's sides, which fire on one frame of an animation.</summary>
public sealed class CannonsSettings
{
    public SceneObject? template;

    public int count;

    public float speed = 15;

    public int fireFrame;

    public int frames = 1;
}

/// <summary>Settings of the saw that circles the ship.</summary>
public sealed class CrusherSettings
{
    public SceneObject? template;

    /// <summary>In the ship's own units.</summary>
    public float distance = 0.75f;

    /// <summary>In radians a second.</summary>
    public float speed = 15;
}
