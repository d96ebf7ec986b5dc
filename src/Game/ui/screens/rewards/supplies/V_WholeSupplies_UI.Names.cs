/*
 * Fills the window's running lines with notices of players who have signed up. While the window is
 * open, Update calls AskForNames, which asks the server for names every ten seconds; getUsers
 * turns the reply into lines and tops them up with names put together from the two lists that
 * initName loads.
 */
using System.Text.Json;

namespace EmberWilds;

public partial class V_WholeSupplies_UI
{
    private const int NamesAsked = 50,
        LinesAtOnce = 15;
    private const float SecondsBetweenNames = 10;

    /// <summary>The first halves of made-up names, for a zone with few players.</summary>
    public IReadOnlyList<string> firstName = [];

    public IReadOnlyList<string> lastName = [];

    public float getUsersTips;

    public void initName()
    {
        var names = TextTable.Of("survivor_names");
        firstName = Halves("first");
        lastName = Halves("last");

        string[] Halves(string key) => [.. names[key].Select(row => row["text"])];
    }

    public string getName() =>
        firstName.Count == 0 || lastName.Count == 0
            ? LangUtil.getStr("神秘组织")
            : World.Chance.Pick(firstName) + World.Chance.Pick(lastName);

    /// <summary>Returns a line that says that this player has signed up.</summary>
    public string getNotice(string name) =>
        LangUtil.getStr("幸存者{0}已经报名申请物资支援", name.Length > 0 ? name : getName());

    public void getUsers(JsonElement reply)
    {
        // The reply can arrive after the player has closed the window.
        if (!whole_supplies_main.Active)
            return;
        List<string> lines =
        [
            .. reply
                .List<string>("users")
                .Take(LinesAtOnce)
                .Where(name => name != Registry.Player.playerName)
                .Select(name => getNotice(Markup.Quoted(name))),
        ];
        // Names are cut to 15 before the player's own is dropped, so 15 names with his among them
        // give 14 lines and one made-up one.
        while (lines.Count < LinesAtOnce)
            lines.Add(getNotice(name: ""));
        Registry.RunningLines?.ShowBarrage(this, lines);
    }

    private void AskForNames()
    {
        if ((getUsersTips -= Clock.RealDelta) > 0)
            return;
        getUsersTips = SecondsBetweenNames;
        MyHttpUtil.getWholeRandUsers(getUsers, NamesAsked);
    }
}
