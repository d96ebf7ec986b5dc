using EmberWilds;

namespace Play;

/// <summary>Chooses the strongest medicine of which the player has enough for a fight.</summary>
internal sealed class Medicine(Hands hands) : Habit(hands)
{
    private const int Enough = 15;

    public override void SeeToIt()
    {
        var best = Bag
            .Items.Where(item => item.Record.type == ItemKind.Healing && item.count >= Enough)
            .MaxBy(item => item.Record.value1);
        if (best == null || best.Key == Player.HealingItem?.Key)
            return;
        Hands.CloseEverything();
        if (Hands.Tap(Hud.BagKey) && Hands.TapInBag(best))
            Hands.Tap(Hud.itemInfoSetQuickQBtn);
        Hands.CloseEverything();
    }
}
