namespace EmberWilds;

// The player reels under a hit: his whole body while he stands, otherwise only his upper body
public partial class V_PlayerInput
{
    private const float FlinchSeconds = 0.28f,
        SteadySeconds = 0.3f,
        FlinchWhiteness = 0.85f,
        AilingWhiteness = 0.4f;

    /// <summary>How far body and head are turned at the moment of the hit, in degrees.</summary>
    private const float BodyReels = 15,
        HeadReels = 12;

    /// <summary>How far a hit pushes the picture, in world units.</summary>
    private const float Push = 0.04f;

    /// <summary>Game time at which the flinch ends; 0 while there is none.</summary>
    private float _flinchEnds;
    private float _steadyUntil;
    private Vector2 _pushed;

    private bool IsFlinching => _flinchEnds > Clock.Now;
    private float FlinchProgress => 1 - Math.Clamp((_flinchEnds - Clock.Now) / FlinchSeconds, 0, 1);

    /// <summary>Lets the player flinch.</summary>
    public void Flinch()
    {
        if (Clock.Now < _steadyUntil)
            return;
        _flinchEnds = Clock.Now + FlinchSeconds;
        _steadyUntil = _flinchEnds + SteadySeconds;
        if (!isMoveing)
            RefreshPose();
        RecoverFromHit();
    }

    public void ReelFrom(Vector2 origin)
    {
        if (IsFlinching && _pushed == default)
            _pushed = Bursts.DirectionFromTo(origin, player.Middle.Position) * Push;
    }

    private void RecoverFromHit()
    {
        if (_flinchEnds == 0)
            return;
        bool wasHurt = Figure.State.EndsWith("hurt", StringComparison.Ordinal);
        float left = 1 - FlinchProgress;
        // Poison and the like don't push the player, and let him flash less brightly
        float whiteness = _pushed == default ? AilingWhiteness : FlinchWhiteness;
        Figure.Flash = whiteness * Math.Max(0, 2 * left - 1);
        Figure.DrawnAside = _pushed * left;
        Reel(wasHurt || player.isDead ? 0 : left);
        if (left > 0)
            return;
        _flinchEnds = 0;
        _pushed = default;
        if (wasHurt)
            RefreshPose();
    }

    private void Reel(float share)
    {
        foreach (
            var figure in (ReadOnlySpan<Figure?>)[Figure, player.handAnim, player.GripHand, player.BarrelHand]
        )
        {
            figure?.Turn("torso", -BodyReels * share);
            figure?.Turn("head", -HeadReels * share);
        }
    }
}
