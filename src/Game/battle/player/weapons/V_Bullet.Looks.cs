namespace EmberWilds;

// How it looks in flight and on what it hits
public partial class V_Bullet
{
    /// <summary>How it looks in flight, unless its gun says otherwise.</summary>
    [EffectName]
    public string shotEffect = "";

    /// <summary>Its look on what it hits, unless its gun says otherwise.</summary>
    [EffectName]
    public string hitEffect = "";

    /// <summary>The glows of a bolt.</summary>
    public SceneObject? iceShine,
        posionShine;

    private string? _gunsHit;

    /// <summary>Its age at the last hit that it showed.</summary>
    private float _shownAt;

    /// <summary>For this flight only.</summary>
    public void TakeLook([EffectName] string shot, [EffectName] string hit)
    {
        if (picture.Name != shot)
            picture.Name = shot;
        _gunsHit = hit;
    }

    private void ShowGlows()
    {
        var buffs = Registry.Player.RunBuffs;
        bool hasBuffs = V_Player.IsInModeWithRunBuffs;
        iceShine?.Active = IsIceBolt || (hasBuffs && buffs.ice_arrow);
        posionShine?.Active = hasBuffs && buffs.HasBleedingArrows;
    }

    /// <summary>Once in a step, whether the bullet or its target hears of the contact first.</summary>
    private void ShowHit(Vector2 at)
    {
        if (_shownAt == _age)
            return;
        _shownAt = _age;
        Show(_gunsHit ?? hitEffect, at);
    }

    private void Show([EffectName] string effect, Vector2 at)
    {
        if (Registry.ShowsEffects)
            World.Effects.Play(effect, at, Object.Angle);
    }
}
