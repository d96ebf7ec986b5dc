namespace EmberWilds;

/// <summary>A slot for an item that somebody wears, with the marks of its accessories and gems.</summary>
public sealed class WornSlot : Component
{
    public Image frame,
        icon;

    public Label corner;

    public UI_Loop_Anim ring;

    /// <summary>The shadow of the item that belongs here, shown while the slot is empty.</summary>
    public SceneObject ghost;
    public SceneObject padlock,
        alert;

    [Count(2)]
    public Image[] stones;

    [Count(3)]
    public Image[] gems;

    private CollectObj? _shown;

    public void Show(CollectObj item, int ringRarity = Rarity.White, string cornerText = "")
    {
        frame.Art = ItemPictures.EquipFrame(item.Record.rarity);
        icon.Art = item.Record.type == ItemKind.MechPart ? Util.getJiJiaImgStr(item) : ItemPictures.Icon(item);
        corner.Text = cornerText;
        ItemSlot.Ring(ring, ringRarity);
        if (item != _shown && Object.ActiveInHierarchy && !Panel.HasJustOpened(Object))
            World.Interface.Motions.ShowGain(icon);
        Hold(item, isLocked: false);
    }

    /// <param name="opensAt">Null where the window says the level elsewhere.</param>
    public void Empty(bool isLocked = false, int? opensAt = null)
    {
        ItemSlot.Blank(frame, icon, corner);
        if (isLocked && opensAt is { } level)
            corner.Text = ItemSlot.Level(level);
        ring.Object.Active = false;
        Hold(item: null, isLocked);
    }

    private void Hold(CollectObj? item, bool isLocked)
    {
        _shown = item;
        icon.Object.Active = item != null;
        ghost.Active = item == null && !isLocked;
        padlock.Active = isLocked;
        Registry.Hud.updateOneStone(stones[0], item?.FirstStone);
        Registry.Hud.updateOneStone(stones[1], item?.SecondStone);
        for (int i = 0; i < gems.Length; i++)
            Registry.Hud.updateOneEqRock(gems[i], item?.getOneRockByIdx(i));
    }
}
