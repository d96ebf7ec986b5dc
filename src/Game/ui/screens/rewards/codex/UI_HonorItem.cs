namespace EmberWilds;

/// <summary>A cell of the collection book: a thing in one of its rarities, or its shadow while the player hasn't had it.</summary>
public partial class UI_HonorItem : Component, IChoosable
{
    /// <summary>Once all of its row is lit, the edge of a cell glints like something gold.</summary>
    private const int GlintOfSet = Rarity.Gold;

    /// <summary>Of what the player hasn't had: the book prints its shadow on the bare page.</summary>
    private static readonly Colour Printed = new(0.1f, 0.06f, 0.1f, 0.5f);

    /// <summary>The record of the entry's row.</summary>
    public GDEItemRootData itemBase;

    /// <inheritdoc cref="itemBase"/>
    public ref GDEItemRootData ItemRecord => ref itemBase;

    /// <summary>The rarity; pink on rows of stars.</summary>
    public int rarity;

    /// <summary>The star from 1 to 5, on rows of stars.</summary>
    public int star;

    /// <summary><see cref="HonorBook.Missing"/>, <see cref="HonorBook.Got"/> or <see cref="HonorBook.Lit"/>.</summary>
    public int status;

    /// <summary>All five of the row are lit.</summary>
    public bool isSetOn;

    public Image rarity_bg;

    /// <summary>The mount round the thing, in the colour of its rarity.</summary>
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

    /// <param name="rarity">From blue to pink; on rows of stars blue stands for the first star.</param>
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
