namespace EmberWilds;

public sealed partial class ItemCard
{
    private const int LevelWithoutSetHint = 41;

    public SceneObject setKey;

    /// <summary>The button that shows the tier of the item's slot.</summary>
    public Button stepKey;

    public Button gemSetKey;

    /// <summary>Shows one lamp for each piece of the gear set.</summary>
    public void ShowSet(CollectObj piece, SetLamp[] lit, int playerLevel)
    {
        bool isIdle = Wearer.IsForFollower(piece) && Idle.IsSetFor(Wearer.LastViewedFollower, piece.GearSet);
        setKey.Active = true;
        setName.Text = piece.GearSetRecord!.name;
        setHint.Text = LangUtil.getStr(isIdle ? Idle.NotForFollowers : "点击查看套装");
        setHint.Object.Active = isIdle || playerLevel < LevelWithoutSetHint;
        for (int i = 0; i < lamps.Length; i++)
        {
            lamps[i].Active = !isIdle && lit[i] == SetLamp.Lit;
            blinkingLamps[i].Active = !isIdle && lit[i] == SetLamp.Blinks;
        }
    }

    /// <param name="text">The text on the button; <c>{0}</c> stands for the tier.</param>
    public void ShowStep(string text, int step)
    {
        stepKey.Object.Active = true;
        stepKey.Text = LangUtil.getStr(text, $"{step}");
        stepKey.Caption!.Tint = Util.getColorByEqBreakStep(step);
    }

    public void ShowGemSet(Colour colour)
    {
        gemSetKey.Object.Active = true;
        gemSetKey.Caption!.Tint = colour;
    }

    /// <summary>Returns the colour of a rarity: the more gem bonuses are active, the higher the rarity.</summary>
    public static Colour GemSetColour(CollectObj item) =>
        Util.getColor32ByRarity(
            item.ActiveGemAffixes.Count == 0 ? Rarity.White : item.ActiveGemAffixes.Count + Rarity.Green
        );
}
