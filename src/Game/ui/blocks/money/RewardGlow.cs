namespace EmberWilds;

public static class RewardGlow
{
    private const float Full = 0.8f;

    /// <summary>How bright the glow is where a card, fund or pass has to be bought first, 0 to 1.</summary>
    private const float Unbought = 0.15f;

    /// <param name="dot">Shown only while a tap brings the reward.</param>
    public static void Show(SceneObject glow, SceneObject dot, bool isDue, bool isBought)
    {
        glow.Active = isDue;
        dot.Active = isDue && isBought;
        glow.Get<Widget>().Alpha = isBought ? Full : Unbought;
    }
}
