using Engine;

namespace EmberWilds;

/// <summary>A place for a stone or a gem on an item's card.</summary>
public sealed class ItemSocket : Component
{
    public Image frame,
        icon;
    public Label title;
    public UI_Loop_Anim shine;
    public SceneObject plus,
        alert,
        chosen;

    [Count(5)]
    public SceneObject[] stars;

    /// <param name="sort">What an empty one is called.</param>
    /// <param name="takesTaps">One that can't be filled isn't shown while it is empty.</param>
    public void Show(CollectObj? setting, string sort, bool takesTaps, bool alerts)
    {
        Object.Active = setting != null || takesTaps;
        frame.Object.Get<Button>().Touchable = takesTaps;
        plus.Active = setting == null;
        alert.Active = setting == null && alerts;
        icon.Object.Active = setting != null;
        shine.Object.Active = false;
        int starCount = setting?.stone_break_lv ?? 0;
        for (int i = 0; i < stars.Length; i++)
            stars[i].Active = i < starCount;
        if (setting?.baseData is not { } record)
        {
            (frame.Art, title.Text, title.Tint) = ("slot_empty", sort, Colour.Parse("9A8FB4"));
            return;
        }
        frame.Art = ItemPictures.BagFrame(record.rarity);
        icon.Art = ItemPictures.Icon(record.imgId);
        title.Text = starCount > 0 ? Util.getStarStrByLv(starCount) : setting.ShownName;
        title.Tint = Util.getColor32ByRarity(record.rarity);
        if (record.rarity == Rarity.Pink)
            shine.showRed2Shine(true);
    }
}
