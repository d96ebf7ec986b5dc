using System.Text.Json;

namespace EmberWilds;

/// <summary>The page of a tower, which is the mine or the abyss, with its two difficulties.</summary>
public class TowerSheet : Component
{
    private static readonly Colour Nightmare = new(1, .14117648f, .14117648f),
        Warning = Colour.FromBytes(255, 91, 43);

    private const float DawnSeconds = 0.2f;

    /// <summary>The player is warned when the monsters' level is more than this many times his own.</summary>
    private const float FarAboveHim = 1.5f;

    public SceneObject tiers;
    public SceneObject normal,
        normal_chosen,
        nightmare,
        nightmare_chosen,
        nightmare_lights;

    /// <summary>Lit while somebody in the ranking can be liked.</summary>
    public SceneObject ranking_dot;
    public SceneObject milestone_dot,
        milestone_end,
        sweep_dot,
        enter_cost;
    public Button ranking;

    /// <summary>The button that leads to the gift for the floors that the player has reached.</summary>
    public Button milestone;
    public Button sweep,
        enter;

    /// <summary>The floor that the player fights next.</summary>
    public Label floor;
    public Label monsters,
        best,
        best_note,
        milestone_text,
        sweep_text,
        sweep_tip,
        enter_note;
    public Image picture;

    [Count(3)]
    public Image[] find_frames,
        find_icons;

    [Count(3)]
    public Label[] find_counts;

    public TabBar Tabs => new([normal, nightmare], [normal_chosen, nightmare_chosen]);

    public void Show(TowerTier tier, bool isNightmare, int? monsterLevel, string floorText, string giftText)
    {
        Tabs.Show(isNightmare ? 2 : 1);
        World.Tweens.Tint(picture, isNightmare ? Nightmare : Colour.White, DawnSeconds).InRealTime();
        nightmare_lights.Active = isNightmare;
        floor.Text = tier.IsAtBottom
            ? LangUtil.getStr("已到底层")
            : LangUtil.getStr(floorText, $"{tier.NextFloor}");
        monsters.Object.Parent!.Active = !tier.IsAtBottom;
        ShowMonsters(monsterLevel, Registry.Player.curLevel);
        sweep_tip.Text = tier.SweepTip;
        milestone.Object.Active = tier.NextGift != null;
        milestone_end.Active = tier.NextGift == null;
        milestone_text.Text = LangUtil.getStr(giftText, $"{tier.NextGift}");
        milestone_dot.Active = tier.HasGift;
        sweep_dot.Active = tier.MaySweep;
    }

    /// <param name="obstacle">Why the player can't go down now; null when he can.</param>
    public void ShowWayDown(string? obstacle)
    {
        enter.Refuses = KeyRefusals.Tell(obstacle, enter_note);
        enter_cost.Active = obstacle == null;
    }

    private void ShowMonsters(int? level, int his)
    {
        bool areFarAbove = level > FarAboveHim * his;
        monsters.Text = areFarAbove
            ? LangUtil.getStr("怪物{0}级，远高于你的{1}级", $"{level}", $"{his}")
            : LangUtil.getStr("怪物{0}级", $"{level}");
        monsters.Tint = areFarAbove ? Warning : Colour.White;
    }

    /// <param name="things">Each item as its item key, "*" and the count.</param>
    public void ShowFinds(params string[] things) =>
        new RewardSlots(find_frames, find_icons, find_counts).Show(things);

    /// <summary>
    /// Shows the best players. The caller has to ignore an answer that belongs to the other difficulty.
    /// </summary>
    public void ShowBest(JsonElement reply)
    {
        best.Text = TopPlayers.Read(reply);
        best_note.Object.Active = best.Text == "";
    }

    public void ForgetBest()
    {
        best.Text = "";
        best_note.Object.Active = true;
    }
}
