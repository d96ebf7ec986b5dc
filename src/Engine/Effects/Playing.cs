namespace Engine;

/// <summary>Refers to an effect that was started.</summary>
public readonly struct Playing
{
    private readonly Effect? _effect;
    private readonly uint _seed;

    internal Playing(Effect effect) => (_effect, _seed) = (effect, effect.Seed);

    /// <summary>The effect while it plays; null afterwards.</summary>
    public Effect? Effect => _effect is { IsSwitchedOn: true } effect && effect.Seed == _seed ? effect : null;

    public void Cancel()
    {
        if (Effect is { } effect)
            effect.World.Effects.GiveBack(effect);
    }
}
