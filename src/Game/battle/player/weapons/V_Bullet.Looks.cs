namespace EmberWilds;

public partial class V_Bullet
{
    /// <summary>The effect that shows the bullet in flight, unless its gun has one of its own.</summary>
    [EffectName]
    public string shotEffect = "";

    /// <summary>The effect on what the bullet hits, unless its gun has one of its own.</summary>
    [EffectName]
    public string hitEffect = "";

    public SceneObject? iceShine,
        posionShine;

    private string? _gunsHit;
    private float _shownAt;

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

    /// <summary>Shows a hit only once: both the bullet and its target may report the same contact.</summary>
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
