namespace EmberWilds;

/// <summary>The row of a facility's skin.</summary>
public partial class UI_SkinItem : Component, IChoosable, ITouched
{
    private static readonly Colour Unowned = new(0.55f, 0.52f, 0.62f);

    public SkinItemObj skinItemObj = null!;

    public Image picture;
    public Label skinName,
        ruleTitle,
        ruleText,
        tip;
    public SceneObject choose_img,
        lock_icon,
        useBtn;

    /// <summary>
    /// How far the skin is towards its ultimate form, as <see cref="SkinRules.StageTowardsUltimate"/> counts; 0 for a
    /// skin without such a form.
    /// </summary>
    public int isSuper => SkinRules.StageTowardsUltimate(skinItemObj);

    /// <summary>True while the player's level or the shelter's is too low for the skin.</summary>
    public bool IsLocked => skinItemObj is { OwnedStage: 0, IsUnlocked: false };

    public bool CanBeMade =>
        SkinRules.NextStep(skinItemObj) is { } step
        && (checkHasFreeQuan() != null || (!IsLocked && SkinRules.MaterialsFor(step).AreHeld));

    private GDESkinRootData Record => skinItemObj.Record;

    public void init(SkinItemObj skin)
    {
        (skinItemObj, curUseFreeItem) = (skin, null);
        useBtn.OnClick(useBtnClick);
        updateInfo();
    }

    public void updateInfo()
    {
        picture.Art = ShelterLooks.Of(Record.group, Record.no);
        picture.Tint = IsLocked ? Unowned : Colour.White;
        lock_icon.Active = IsLocked;
        SkinTexts.Name(skinName, skinItemObj);
        (ruleTitle.Text, ruleText.Text) = SkinTexts.Rule(skinItemObj);
        (tip.Text, tip.Tint) = SkinTexts.Tip(skinItemObj, CanBeMade);
        useBtn.Active = skinItemObj is { OwnedStage: > 0, IsWorn: false };
    }
}
