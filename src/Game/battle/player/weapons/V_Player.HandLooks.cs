namespace EmberWilds;

public partial class V_Player
{
    /// <summary>The parts of a hand's figure that belong to the hero's clothes, not to the weapon.</summary>
    private static readonly string[] SkinParts = ["arm_1", "arm_2", "hold_1", "hold_2"];

    private void DressHands()
    {
        bool isUnarmed = handAnim == null || IsWeaponAway;
        Figure.PartsOf = isUnarmed ? "body arms" : "body";
        Figure.Show("blade", isUnarmed ? false : null);
        if (IsMech)
            return;
        foreach (var hand in (ReadOnlySpan<Figure?>)[handAnim, GripHand, BarrelHand])
        foreach (string part in SkinParts)
        {
            string? sleeve = Figure.OwnArt(part);
            hand?.SetArt(part, sleeve == hand.OwnArt(part) ? null : sleeve);
        }
    }

    /// <summary>Shows the worn weapon in the hands, which all weapons of a family share.</summary>
    private void HoldWornWeapon(string familyKey)
    {
        var worn = Array.Find(
            Registry.Player.Weapons.Slots,
            weapon => weapon?.Item.Record.pb_key == familyKey
        );
        string? art = worn == null ? null : ItemPictures.InHand(worn.Item.Record.imgId);
        foreach (var hand in (ReadOnlySpan<Figure?>)[handAnim, GripHand, BarrelHand])
            hand?.SetArt(HandTemplates.PartFor(familyKey), art);
    }

    private void ColourHandsAsBody()
    {
        foreach (var limb in (ReadOnlySpan<Figure?>)[handAnim, GripHand, BarrelHand, wing])
        {
            limb?.Tint = Figure.Tint;
            limb?.Flash = Figure.Flash;
        }
    }
}
