namespace EmberWilds;

/// <summary>The names of the hero's states.</summary>
public static class HeroStates
{
    private static readonly Dictionary<(string, string, string, string), string> Known = [];

    public static string Of(string view, string action, string weaponOrStep = "", string hand = "")
    {
        var words = (view, action, weaponOrStep, hand);
        if (!Known.TryGetValue(words, out string? state))
            Known[words] = state = view + action + weaponOrStep + hand;
        return state;
    }

    /// <summary>The first word of a state's name.</summary>
    public static string View(int facing, bool isMech) =>
        Facing.ViewOf(facing) switch
        {
            HeroView.Up => isMech ? "dir_45_n_" : "dir_up_",
            HeroView.UpAside => "dir_45_n_",
            HeroView.Side when !isMech => "dir_left_",
            HeroView.Down when !isMech => "dir_down_",
            _ => "dir_45_s_",
        };

    /// <summary>The last word in the name of a swing's state.</summary>
    public static string Step(int step) =>
        step switch
        {
            1 => "1",
            2 => "2",
            _ => "3",
        };
}
