/*
 * Marks the gated card buttons that refuse, and tells the reasons in one text. Hidden buttons give
 * no reason, and a reason shared by two buttons is told once.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    public Label itemInfoGate;

    private void ShowGates()
    {
        var told = new List<string>();
        foreach (var (key, button, _) in CardKeys.Where(row => IsGated(row.Key)))
        {
            // Obstacle is asked only when the level gate gives no refusal.
            string? refusal = button.Object.Active
                ? CardGates.Refusal(key, Registry.Player.curLevel) ?? Obstacle(key)
                : null;
            button.Refuses = refusal != null;
            if (refusal != null && !told.Contains(refusal))
                told.Add(refusal);
        }
        KeyRefusals.Tell(told.Count > 0 ? string.Join('\n', told) : null, itemInfoGate);
    }

    private static bool IsGated(CardKey key) =>
        CardGates.Has(key)
        || key is CardKey.MergeStones or CardKey.MergeGems or CardKey.DeployPet or CardKey.FitCore;
}
