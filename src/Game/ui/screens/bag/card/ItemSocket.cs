/*
 * Draws one socket of a card, either with its fitted item or as an empty place. Show first sets
 * the visibility, touch and marks that both cases need, then blanks the pictures and returns, or
 * lets ItemSlot draw the item.
 */
namespace EmberWilds;

public sealed class ItemSocket : Component
{
    public Image frame,
        icon;
    public Label title;
    public UI_Loop_Anim shine;
    public SceneObject plus,
        alert;

    /// <summary>Lit while the list beside the card offers items for this socket.</summary>
    public SceneObject chosen;

    [Count(5)]
    public SceneObject[] stars;

    /// <param name="takesTaps">Whether the player can fill the socket here.</param>
    public void Show(CollectObj? fitted, string emptyCaption, bool takesTaps, bool alertsWhenEmpty)
    {
        // An empty socket that takes no taps is hidden; a fitted one shows either way.
        Object.Active = fitted != null || takesTaps;
        frame.Object.Get<Button>().Touchable = takesTaps;
        plus.Active = fitted == null;
        alert.Active = fitted == null && alertsWhenEmpty;
        // Cleared before the early return, so that an emptied socket doesn't keep the previous
        // item's shine.
        shine.Object.Active = false;
        int starCount = fitted?.StarsOfAccessory ?? 0;
        ItemSlot.ShowFirst(stars, starCount);
        if (fitted == null)
        {
            ItemSlot.Blank(frame, icon);
            (title.Text, title.Tint) = (emptyCaption, Colour.Parse("9A8FB4"));
            return;
        }
        ItemSlot.Show(frame, icon, fitted);
        // Stars replace the name: an accessory with 3 stars gets the star text for 3, an item
        // without stars its ShownName.
        ItemSlot.Write(
            title,
            starCount > 0 ? Util.getStarStrByLv(starCount) : fitted.ShownName,
            fitted.Record.rarity
        );
        ItemSlot.Shine(shine, fitted);
    }
}
