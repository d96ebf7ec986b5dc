namespace EmberWilds.SpaceShooter;

/// <summary>The cannons at the ship's sides, which fire on one frame of an animation.</summary>
public sealed class CannonsSettings
{
    /// <summary>What they shoot.</summary>
    public SceneObject? template;

    /// <summary>Volleys left.</summary>
    public int count;

    /// <summary>Units a second.</summary>
    public float speed = 15;

    /// <summary>The frame on which a volley leaves.</summary>
    public int fireFrame;

    /// <summary>How many frames the animation has.</summary>
    public int frames = 1;
}

/// <summary>The saw that circles the ship.</summary>
public sealed class CrusherSettings
{
    /// <summary>The saw itself.</summary>
    public SceneObject? template;

    /// <summary>From the ship, in its own units.</summary>
    public float distance = 0.75f;

    /// <summary>Radians a second.</summary>
    public float speed = 15;
}
