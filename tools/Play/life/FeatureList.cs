/*
 * Opens the game's directory of features and goes from there to a feature's place. A feature's
 * number decides the tab, the tab decides which rows are shown, and a tap on the row's button sets
 * the player on his way. Each step reports false if its tap fails, so a caller can give up.
 */
using EmberWilds;
using Engine;

namespace Play;

/// <summary>The directory of features.</summary>
internal sealed class FeatureList(Hands hands)
{
    private const float TravelSeconds = 2;

    private static V_Func_Jump_UI Window => Registry.Hud.FeatureDirectory;

    public bool IsHome => MapId.IsHub(hands.Player.getCurMapId()) && Entrance.HasArrived;

    public IReadOnlyList<UI_FuncJumpItem> Rows => Window.ShownRows;

    /// <summary>
    /// Throws if no constant has this number.
    /// </summary>
    public static string NameOf(int feature) =>
        typeof(FeatureKind)
            .GetFields()
            .First(kind => kind.GetRawConstantValue() is int code && code == feature)
            .Name;

    /// <summary>Waits while the directory's button is missing, as after a fight.</summary>
    public bool Open()
    {
        const int MostSeconds = 5;
        hands.CloseEverything();
        for (int seconds = 0; !hands.Tap(Registry.Hud.FeatureDirectoryKey); seconds++)
        {
            // Gives up at the sixth failed tap, after five waits of a second.
            if (seconds == MostSeconds)
                return false;
            hands.Session.Run(1);
        }
        return true;
    }

    /// <summary>
    /// The rows are read only after the tap on the tab, since the tap changes them.
    /// </summary>
    public bool GoTo(int feature) =>
        Open()
        && (TabOf(feature) is not { } tab || hands.Tap(tab))
        && Rows.FirstOrDefault(row => row.IsSwitchedOn && row.type == feature) is { } row
        && GoTo(row);

    /// <summary>Null for the day's tasks, which the directory shows first.</summary>
    private static SceneObject? TabOf(int feature) =>
        Window.grow_dict.ContainsKey(feature) ? Window.jump_tab2
        : Window.gift_dict.ContainsKey(feature) ? Window.jump_tab3
        : Window.other_dict.ContainsKey(feature) ? Window.jump_tab4
        : Window.game_dict.ContainsKey(feature) ? Window.jump_tab5
        : null;

    public bool GoTo(UI_FuncJumpItem row)
    {
        if (!hands.TapRow(row.goBtn))
            return false;
        // A walk within the hub ends on arrival, a journey as soon as the map is no hub.
        hands.Session.RunUntil(() => IsHome || !MapId.IsHub(hands.Player.getCurMapId()));
        hands.Session.Run(TravelSeconds);
        return true;
    }
}
