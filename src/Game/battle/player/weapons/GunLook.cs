namespace EmberWilds;

/// <summary>The effects of a family of guns: at the muzzle, in flight and on what is hit.</summary>
public sealed record GunLook([EffectName] string Muzzle, [EffectName] string Shot, [EffectName] string Hit);
