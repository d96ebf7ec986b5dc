namespace EmberWilds.SpaceShooter;

/// <summary>Lets the vortex drift right until it has left the playing field.</summary>
public sealed class VortexMoveController : Component
{
    private const float SecondsAfterBorder = 1;

    /// <summary>Half the distance that the vortex drifts in a second.</summary>
    public float maxspeed = 0.5f;

    protected override void Update() => Position += new Vector2(2 * maxspeed * Clock.Delta, 0);

    protected override void OnTriggerEnter(Collider mine, Collider other)
    {
        if (other.Object.Name == "RightCollider")
            After(SecondsAfterBorder, onDestroy);
    }

    public void onDestroy() => Object.Destroy();
}
