namespace EmberWilds;

/// <summary>A cell of the sample bag.</summary>
public partial class UI_BagItem
{
    public Image item_icon,
        choose_img,
        rairty_img;
    public Bar UI_CD;
    public Label countLabel,
        levelLabel;
    public SceneObject new_icon,
        lock_icon;
    public SceneObject[] star_arr;

    public void Show(SampleThing thing)
    {
        rairty_img.Art =
            thing.Rarity == 0
                ? "Res_Texture/ui/ui_mobile_bag_rarity_blank"
                : $"Res_Texture/ui/ui_mobile_bag_rarity_{thing.Rarity}";
        item_icon.Art = thing.Image == 0 ? "" : $"Res_Texture/item/item_{thing.Image}";
        countLabel.Text = thing.Text;
    }
}

/// <summary>What a cell of the sample bag shows; rarity 0 is an empty cell.</summary>
public readonly record struct SampleThing(int Rarity, int Image, string Text, int Kind = 0);
