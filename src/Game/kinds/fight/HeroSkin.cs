namespace EmberWilds;

/// <summary>
/// The numbers of the hero's skins, as in his <c>curSkinId</c> and in the <c>subType</c> of the item that gives the skin.
/// </summary>
public static class HeroSkin
{
    public const int NightShift = 0;

    /// <summary>The hero leaves a trail of blue fire, which sometimes freezes monsters that touch it.</summary>
    public const int BlueFire = 1;

    /// <summary>The floor shines under the hero, and every breakable thing that he hits breaks at once.</summary>
    public const int Lamplight = 2;
}
