namespace EmberWilds;

/// <summary>The skins of the hero, which are his looks: his <c>curSkinId</c>, and the <c>subType</c> of the thing that brings one.</summary>
public static class HeroSkin
{
    public const int NightShift = 0;

    /// <summary>The hero leaves a trail of blue fire, which sometimes freezes monsters that touch it.</summary>
    public const int BlueFire = 1;

    /// <summary>The floor shines under the hero, and every breakable thing that he hits breaks at once.</summary>
    public const int Lamplight = 2;
}
