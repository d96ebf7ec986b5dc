/*
 * Leads a new player to craft his first bomb at a road block. GuideToBomb, called from checkGuide,
 * first decides whether the lesson applies, then points either at the recipe's row or, once that
 * recipe is chosen, at the make button.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    /// <summary>The item that a new player makes to blow up his first road block.</summary>
    public const string FirstBomb = ItemKey.DismantlingKit;

    private const int MapOfBombGuide = 2,
        CountOfBombPart = 3;

    [ItemKey]
    private static readonly string[] PartsOfBomb = [ItemKey.Herbs, "material5"];

    private static readonly Key[] GuidedKeys = [Key.Enter];

    public SceneObject guide_for_make_btn;

    public bool isRoadBlocked;

    /// <summary>
    /// True for a listed part while fewer than 3 are owned and no bomb is: 2 herbs give true, 3
    /// give false. Other items give false.
    /// </summary>
    public static bool IsMissingForBomb(string part) =>
        PartsOfBomb.Contains(part) && Owned(part) < CountOfBombPart && Owned(FirstBomb) == 0;

    private void GuideToBomb()
    {
        guide_for_make.Active = IsTimeForFirstBomb();
        guide_for_make_btn.Active =
            guide_for_make.Active && Registry.ChosenRecipe?.RecipeRecord.item_key == FirstBomb;
        foreach (var row in ShelterWindows.uiMakeItemJsList)
        {
            // The row is marked only until its recipe is chosen. Other rows lose their mark and
            // their keys on each pass.
            bool isNext =
                guide_for_make.Active && !guide_for_make_btn.Active && row.RecipeRecord.item_key == FirstBomb;
            row.guide_for_shine.Active = isNext;
            row.Object.Get<Button>().Keys = isNext ? GuidedKeys : [];
        }
    }

    private bool IsTimeForFirstBomb() =>
        !Registry.Player.KnowsCamp
        && Registry.Player.getCurMapId() == MapOfBombGuide
        && isRoadBlocked
        && ShelterWindows.HasCraftingKey
        && Owned(FirstBomb) == 0
        && !Array.Exists(PartsOfBomb, IsMissingForBomb);
}
