/*
 * Draws a slot for a core as filled, locked or open and empty. Show works out which of the three
 * it is from the core and the player's level.
 */
namespace EmberWilds;

/// <summary>A slot for a core, one of sixteen.</summary>
public sealed class CoreSocket : Component
{
    public Image frame,
        icon,
        glow;
    public UI_Loop_Anim shine;
    public SceneObject hollow,
        padlock,
        alert;
    public Label opensAt;

    [Count(5)]
    public SceneObject[] stars;

    /// <param name="hasSpare">Whether a spare core would do something in this slot.</param>
    public void Show(CollectObj? core, int openLevel, bool hasSpare)
    {
        // An empty slot counts as white, so tint and shine don't keep the colour of an earlier
        // core.
        int rarity = core?.Record.rarity ?? Rarity.White;
        // A fitted core goes before the level: its slot is never shown as locked.
        bool isLocked = core == null && Registry.Player.curLevel < openLevel;
        frame.Art = ItemPictures.EquipFrame(rarity);
        frame.Object.Active = glow.Object.Active = core != null;
        if (core != null)
            icon.Art = ItemPictures.Icon(core);
        glow.Tint = Util.getColor32ByRarity(rarity);
        ItemSlot.Shine(shine, rarity);
        ItemSlot.ShowFirst(stars, core?.StarsOfCore ?? 0);
        padlock.Active = isLocked;
        opensAt.Text = ItemSlot.Level(openLevel);
        hollow.Active = core == null && !isLocked;
        // Reads what the line above has just set, so the order matters.
        alert.Active = hollow.Active && hasSpare;
    }
}
