namespace EmberWilds;

// How a new player at a road block is led to the bomb and its parts
public partial class V_Gameing_UI_Root
{
    /// <summary>The item that a new player makes to blow up his first road block.</summary>
    public const string FirstBomb = ItemKey.DismantlingKit;

    private const int MapOfBombGuide = 2,
        CountOfBombPart = 3;

    [ItemKey]
    private static readonly string[] PartsOfBomb = [ItemKey.Herbs, "material5"];

    private static readonly Key[] GuidedKeys = [Key.Enter];

    /// <summary>The hand on the button that makes the bomb.</summary>
    public SceneObject guide_for_make_btn;

    /// <summary>Whether a road block on this map waits for a bomb.</summary>
    public bool isRoadBlocked;

    /// <summary>Whether the player has neither the bomb nor enough of this part for one.</summary>
    public static bool IsMissingForBomb(string part) =>
        PartsOfBomb.Contains(part) && Owned(part) < CountOfBombPart && Owned(FirstBomb) == 0;

    /// <summary>Shows a new player at a road block how to get the bomb.</summary>
    private void GuideToBomb()
    {
        guide_for_make.Active = IsTimeForFirstBomb();
        guide_for_make_btn.Active =
            guide_for_make.Active && Registry.ChosenRecipe?.RecipeRecord.item_key == FirstBomb;
        foreach (var row in ShelterWindows.uiMakeItemJsList)
        {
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
