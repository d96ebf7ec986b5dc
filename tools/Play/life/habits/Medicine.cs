using EmberWilds;

namespace Play;

/// <summary>On his quick key is the strongest medicine of which he has enough for a fight.</summary>
internal sealed class Medicine(Hands hands) : Habit(hands)
{
    private const int Enough = 15;

    public override void SeeToIt()
    {
        var best = Bag
            .itemList.Where(item => item.baseData.type == ItemKind.Healing && item.count >= Enough)
            .MaxBy(item => item.baseData.value1);
        if (best == null || best.data_key == Player.HealingItem?.data_key)
            return;
        Hands.ComeToRest();
        if (
            Hands.Tap(Hud.btnB)
            && Hands.TapRow(Hud.uiBagItemList.Find(cell => cell.IsRunning && cell.collectObj == best))
        )
            Hands.Tap(Hud.itemInfoSetQuickQBtn);
        Hands.ComeToRest();
    }
}
