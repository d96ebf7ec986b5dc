/*
 * Shows a set's three bonuses and a doll dressed in its pieces. openEqGroup picks the wearer by
 * view, lets GearSet.Of keep only matching pieces, lights the bonuses that are reached and passes
 * the pieces to ShowPieces. Nothing is remembered between openings. A spare piece has no wearer,
 * so it lights no bonus.
 */
namespace EmberWilds;

public partial class V_Eq_Break_UI
{
    private static readonly Colour ActiveBonus = Colour.Parse("00FF00"),
        IdleBonus = Colour.Parse("C9C9C9");

    public SceneObject eq_group_main,
        eq_group_close_btn;
    public Label eq_group_title;
    public Image eq_group_body,
        eq_group_power;

    [Count(GearSet.Slots)]
    public Image[] eq_group_clothes;

    [Count(GearSet.Slots)]
    public WornSlot[] eq_group_pieces;

    /// <summary>
    /// One entry per bonus, in the order of GearSet.Needed; one index serves titles, texts, lights
    /// and descriptions, so their lengths must agree.
    /// </summary>
    [Count(3)]
    public Label[] eq_group_bonus_titles,
        eq_group_bonus_texts;

    [Count(3)]
    public SceneObject[] eq_group_bonus_lights;

    private WindowDoor SetDoor => new(eq_group_main, closeEqGroup, Door.ClosesOnBackKey);

    /// <param name="view">Whose worn pieces are counted: <see cref="ItemView.Own"/> for the player and his followers, <see cref="ItemView.OtherPlayers"/> for another player.</param>
    public void openEqGroup(CollectObj item, int view)
    {
        // A piece that belongs to no set leaves the window shut.
        if (item.GearSetRecord is not { } record || !SetDoor.Open())
            return;
        bool isOwn = view == ItemView.Own;
        var set = GearSet.Of(item, isOwn ? WornWith(item) : WornByOther());
        eq_group_power.Art = ItemPictures.SetPower(item.GearSet);
        eq_group_title.Text = record.name + "·套装属性:";
        string[] bonuses = [record.desc1, record.desc2, record.desc3];
        foreach (var (index, text) in eq_group_bonus_texts.Index())
        {
            // A follower may wear enough pieces for a bonus that does nothing for followers; it
            // then stays grey and its title says so.
            bool isIdle =
                isOwn
                && Wearer.IsForFollower(item)
                && Idle.IsSetBonusFor(Wearer.LastViewedFollower, item.GearSet, index);
            // With three pieces worn, the bonuses for 2 and 3 are given and the one for 5 is not.
            bool isGiven = set.Gives(index) && !isIdle;
            eq_group_bonus_titles[index].Text =
                LangUtil.getStr("{0}件套", $"{GearSet.Needed[index]}")
                + (isIdle ? LangUtil.getStr(Idle.NotForFollowers) : "");
            text.Text = bonuses[index];
            text.Tint = eq_group_bonus_titles[index].Tint = isGiven ? ActiveBonus : IdleBonus;
            eq_group_bonus_lights[index].Active = isGiven;
        }
        // The copy lets the viewed piece be drawn without being counted: a spare piece appears on
        // the doll, yet the bonuses above were judged without it.
        CollectObj?[] shown = [.. set.Pieces];
        if (isOwn)
            shown[item.EquipRecord!.type - EquipType.Clothes] = item;
        ShowPieces(shown, isOwn ? Registry.Player.ChosenSkin : HeroSkin.NightShift);
    }

    public void closeEqGroup(SceneObject? btn) => SetDoor.Close(btn);

    /// <summary>
    /// Empty slots stay in the sequence as null, because GearSet.Of takes the slot from the
    /// position.
    /// </summary>
    private static IEnumerable<CollectObj?> WornByOther() =>
        Registry.ShelterWindows.other_player_five_equip_obj_arr.Select(slot => slot?.Item);

    private static IEnumerable<CollectObj?> WornWith(CollectObj item)
    {
        // For a spare piece, or when no follower was viewed, this is null and the method returns
        // an empty sequence.
        var slots =
            !item.IsWorn ? null
            : item.IsWornByPlayer ? Registry.Player.Equipment
            : Wearer.LastViewedFollower?.Gear;
        return slots?.Slots.Select(slot => slot?.Item) ?? [];
    }

    private void ShowPieces(CollectObj?[] pieces, int skinId)
    {
        new Doll(eq_group_body, eq_group_clothes).Show(skinId, pieces);
        // Pairs cells and pieces by position, and empties a cell without a piece so that nothing
        // stays from an earlier opening.
        foreach (var (slot, piece) in eq_group_pieces.Zip(pieces))
        {
            if (piece == null)
                slot.Empty();
            else
                slot.Show(piece, piece.Record.rarity);
        }
    }
}
