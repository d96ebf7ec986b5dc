namespace EmberWilds;

// A monster's body gives way for a moment under a hit that doesn't stagger it
public partial class V_Monster
{
    private const float NudgeSeconds = 0.16f;

    private Vector2 _nudge,
        _shownNudge;
    private float _nudgeEnds;

    private void Nudge(in MonsterHit hit)
    {
        const float byHeavyWeapon = 0.13f,
            byWeapon = 0.06f,
            byAllyOrSkill = 0.035f,
            usualWidth = 0.5f;
        if (hit.Source == Object || NeverWalks || isBigBoss())
            return;
        float way =
            !hit.CountsAsOwnWeapon ? byAllyOrSkill
            : hit.IsCritical || HitFeel.IsHeavy(HitProcs.FamilyInHand) ? byHeavyWeapon
            : byWeapon;
        var (low, high) = Figure.Bounds;
        _nudge =
            Bursts.DirectionFromTo(hit.Origin, Middle.Position)
            * way
            * Math.Min(1, usualWidth / Math.Max(high.X - low.X, 0.01f) + 0.3f);
        _nudgeEnds = Clock.Now + NudgeSeconds;
    }

    /// <summary>Draws the picture at its own place again. Must run before anything else moves the picture.</summary>
    private void TakeNudgeBack()
    {
        if (_shownNudge == default)
            return;
        Figure.DrawnAside -= _shownNudge;
        _shownNudge = default;
    }

    private void ShowNudge()
    {
        float left = (_nudgeEnds - Clock.Now) / NudgeSeconds;
        if (left <= 0)
            return;
        _shownNudge = _nudge * left;
        Figure.DrawnAside += _shownNudge;
    }
}
