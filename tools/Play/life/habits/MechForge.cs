using EmberWilds;

namespace Play;

/// <summary>Makes the best mech parts and wings that the player lacks, as far as he has the material.</summary>
internal sealed class MechForge(Hands hands) : Habit(hands)
{
    public override void SeeToIt()
    {
        if (Player.curLevel >= Consts.MechOpensAt)
            Make(MechKey, "jijia_maker_open_btn");
        if (Player.curLevel >= Consts.WingsOpenAt)
            Make([.. Hands.ToWings, "wing_maker_open_btn"]);
        Hands.CloseEverything();
    }

    private void Make(params string[] wayFromBag)
    {
        if (!Hands.OpenFromBag(wayFromBag))
            return;
        while (Hands.Shown<MakerRow>().Where(IsWorthIt).MaxBy(row => row.Item.Record.rarity) is { } row)
            if (!Hands.TapKeyOf(row, row.buyBtn.Get<Engine.Component>()))
                break;
    }

    private bool IsWorthIt(MakerRow row) =>
        row.Item.Record.type is ItemKind.MechPart or ItemKind.Wing
        && Purse.Held(row.needKey) >= row.price
        && (
            Copies.AreMissing(Player, row.Item.Key)
            || !Bag.Items.Exists(owned =>
                // the same part, at least as rare
                owned.Record.pb_key == row.Item.Record.pb_key
                && owned.Record.rarity >= row.Item.Record.rarity
            )
        );
}
