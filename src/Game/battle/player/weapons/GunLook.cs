namespace EmberWilds;

/// <summary>The effects by which a family of guns is known: at the muzzle, in flight and on what it hits.</summary>
public sealed record GunLook([EffectName] string Muzzle, [EffectName] string Shot, [EffectName] string Hit);
