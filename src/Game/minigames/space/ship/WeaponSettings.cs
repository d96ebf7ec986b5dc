namespace EmberWilds.SpaceShooter;

/// <summary>Settings of the cannons at the ship's sides, which fire on one frame of an animation.</summary>
public sealed class CannonsSettings
{
    /// <summary>The template of the cannons' shots.</summary>
    public SceneObject? template;

    /// <summary>How many volleys are left.</summary>
    public int count;

    /// <summary>The speed of the shots, in units a second.</summary>
    public float speed = 15;

    /// <summary>The frame on which a volley leaves.</summary>
    public int fireFrame;

    /// <summary>How many frames the animation has.</summary>
    public int frames = 1;
}

/// <summary>Settings of the saw that circles the ship.</summary>
public sealed class CrusherSettings
{
    /// <summary>The template of the saw.</summary>
    public SceneObject? template;

    /// <summary>The distance from the ship, in the ship's own units.</summary>
    public float distance = 0.75f;

    /// <summary>The speed of the saw on its circle, in radians a second.</summary>
    public float speed = 15;
}
