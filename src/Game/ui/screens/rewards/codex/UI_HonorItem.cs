namespace EmberWilds;

/// <summary>A cell of the collection book.</summary>
public partial class UI_HonorItem : Component, IChoosable
{
    private const int GlintOfSet = Rarity.Gold;

    /// <summary>The colour of items that the player has never had.</summary>
    private static readonly Colour Printed = new(0.1f, 0.06f, 0.1f, 0.5f);

    public GDEItemRootData itemBase;

    public ref GDEItemRootData ItemRecord => ref itemBase;

    /// <summary>The rarity; always pink in a row of stars (see <see cref="HonorBook"/>).</summary>
    public int rarity;

    /// <summary>The star, from 1 to 5, in rows of stars; else 0.</summary>
    public int star;

    /// <summary>
    /// The state of the cell: <see cref="HonorBook.Missing"/>, <see cref="HonorBook.Got"/> or
    /// <see cref="HonorBook.Lit"/>.
    /// </summary>
    public int status;

    public bool isSetOn;

    public Image rarity_bg;
    public Image rarity_front;
    public Image icon,
        choose_img;
    public SceneObject newAlertPoint,
        hasFire,
        noFire;
    public UI_Loop_Anim item_rarity_set_anim_up;

    [Count(5)]
    public SceneObject[] star_arr;

    [PictureName]
    private static string Mount([CheckedWith("3..8")] int rarity) => $"Res_Texture/achieve/honor_bg_{rarity}";

    /// <param name="rarity">
    /// The rarity, from blue to pink. In a row of stars, blue to red stand for the first to the fifth star.
    /// </param>
    public void init(GDEItemRootData record, int rarity, int status, bool isSetOn)
    {
        bool hasStars = record.rarity == HonorBook.StarRowRarity;
        (ItemRecord, this.status, this.isSetOn) = (record, status, isSetOn);
        this.rarity = hasStars ? Rarity.Pink : rarity;
        star = hasStars ? rarity - Rarity.Green : 0;
        updateInfo();
    }

    public void updateInfo()
    {
        ItemSlot.ShowFirst(star_arr, star);
        rarity_front.Art = Mount(rarity);
        rarity_bg.Art = status == HonorBook.Missing ? "" : ItemPictures.BagFrame(rarity);
        choose_img.Art = ItemPictures.ChosenFrame(rarity);
        icon.Art = ItemPictures.Icon(ItemRecord.imgId);
        icon.Tint = status == HonorBook.Missing ? Printed : Colour.White;
        hasFire.Active = status == HonorBook.Lit;
        newAlertPoint.Active = status == HonorBook.Got;
        noFire.Active = status == HonorBook.Missing;
        item_rarity_set_anim_up.Object.Active = isSetOn;
        if (isSetOn)
            item_rarity_set_anim_up.showShine(GlintOfSet);
    }

    public void showChooseBg() => choose_img.Object.Active = true;

    public void hideChooseBg() => choose_img.Object.Active = false;

    public void OnClick()
    {
        Audio_Util.Play("ui_click");
        ItemSlot.ClosePreview();
        Choose();
    }

    public void Choose()
    {
        RowList.Choose(ref Registry.ChosenBookCell, this);
        Registry.RewardWindows.showHonorInfo(this);
    }

    protected override void Awake() => Object.OnClick(_ => OnClick());
}
