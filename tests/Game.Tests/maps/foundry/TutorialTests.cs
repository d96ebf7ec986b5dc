/*
 * Plays the opening tutorial on a first account with simulated keys and checks what the game then
 * shows in Registry and on the player. Each test moves its session forward by key presses, Run and
 * RunUntil, so the order of these calls is the timeline under test. The scripted tests wait until
 * the practice guide has control before they act, while the restart test leaves the playing to a
 * TestPlayer. xUnit builds a new instance for each test case, so no case inherits the session of
 * another.
 */
using System.Numerics;
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public sealed class TutorialTests : IDisposable
{
    private const float MostSecondsToPractice = 34;

    private readonly Session _session = new(Account.First);

    public void Dispose() => _session.Dispose();

    private PlayerObj Player => _session.Player;

    /// <summary>
    /// Unlike a press of fixed length, this keeps the key down for as long as the game takes to
    /// meet the condition. The condition must therefore still be false at the call, or the key is
    /// let go without effect.
    /// </summary>
    private void Hold(Key key, Func<bool> until)
    {
        _session.World.Input.Press(key);
        _session.RunUntil(until);
        _session.World.Input.Release(key);
    }

    [Fact]
    public void The_tutorial_can_be_played_with_keys_alone()
    {
        _session.RunUntil(() => Registry.InControl == Guide.Practice, MostSecondsToPractice);
        Assert.True(Registry.Hud.guide_for_ten.ActiveInHierarchy && !Registry.Hud.FireKey.Active);
        // Two presses of Back during the practice must leave the tutorial playable: the steps
        // below have to work after them.
        _session.Back();
        _session.Back();
        _session.Run(1);

        Hold(Key.D, until: () => Registry.InControl != Guide.Practice);
        _session.RunUntil(() => Registry.Hud.guide_for_attack.Active);
        Hold(Key.Space, until: () => Registry.InControl != Guide.Practice);
        // Full health here shows that the loss checked below comes from the film and not from the
        // practice fight.
        Assert.Equal(Player.maxHp, Player.Health);

        _session.RunUntil(() => Registry.Hud.SkipFilmKey.IsSwitchedOn);
        _session.Back();
        _session.RunUntil(() => Registry.InControl == Guide.Player, mostSeconds: 3.1f);
        // The film leaves the hero with 80 percent of his health even if it is skipped.
        Assert.Equal(RoundUp.Share(rate: 0.8f, Player.maxHp), Player.Health);
        _session.Run(0.1f);
        Assert.True(
            Registry.Hud.FireKey.Active
                && Registry.Hud.BagKey.ActiveInHierarchy
                && Registry.Hud.WayArrow.Active
        );
        Assert.True(Registry.RewardWindows.IsMapQuestShown);
        Assert.False(Registry.Hud.LevelUpBanner.IsShownOrWaits); // the level was news before the film

        _session.Run(40);
        // After 40 idle seconds no text of the skipped film may turn up late, nor may the controls
        // be taken away again.
        Assert.Equal(("", Guide.Player), (Registry.Hud.FilmText.Text, Registry.InControl));
    }

    [Fact]
    public void The_attack_button_glows_until_the_player_has_struck()
    {
        _session.RunUntil(() => Registry.InControl == Guide.Practice, MostSecondsToPractice);
        Hold(Key.D, until: () => Registry.InControl != Guide.Practice);
        _session.RunUntil(() => Registry.Hud.guide_for_attack.Active);
        // A step aside and eight seconds of waiting put the guide away, but the glow has to
        // outlast it because no blow has been struck yet.
        _session.Press(Key.A, seconds: 0.3f);
        _session.Run(8);
        Assert.False(Registry.Hud.guide_for_attack.Active);
        Assert.True(Registry.Hud.fireLook.IsShown && Registry.Hud.strikeGlow.ActiveInHierarchy);
        _session.Press(Key.Space, seconds: 0.2f);
        Assert.Equal(
            (true, false),
            (Registry.Hud.strikeLesson.ActiveInHierarchy, Registry.Hud.strikeGlow.ActiveInHierarchy)
        );
    }

    [Fact]
    public void Notes_and_lockers_show_no_hint_before_the_player_can_use_them()
    {
        _session.RunUntil(() => Registry.InControl == Guide.Practice, MostSecondsToPractice);
        var hero = Registry.Hero;
        var note = Registry
            .CurrentMap!.Object.AllBelow<M_Can_Talk>()
            .Where(point => point.talkType == m_can_talk_type.msg_paper)
            .MinBy(point => Vector2.Distance(point.Position, hero.Position))!;
        var locker = Registry
            .CurrentMap.Object.AllBelow<V_Search>()
            .MinBy(spot => Vector2.Distance(spot.Position, hero.Position))!;
        // Taken before the hero reaches either place, so one comparison at the end covers both the
        // note and the locker.
        var hints = (Registry.NoteHintsLeft, Registry.SearchHintsLeft);
        hero.setPlayerPos(note.Position, WhoComesAlong.All);
        _session.Run(0.5f);
        // The icon exists and the hero is in its area, so an alpha of 0 is what keeps the hint out
        // of sight.
        Assert.True(note.isInArea && note.talk_icon!.FindBelow<OverHead>()!.Object.Get<Sprite>().Tint.A == 0);

        hero.setPlayerPos(locker.Position, WhoComesAlong.All);
        _session.Run(0.5f);
        Assert.True(locker.isInSearchArea);
        Assert.Equal(hints, (Registry.NoteHintsLeft, Registry.SearchHintsLeft));
    }

    [Fact]
    public void The_arrow_leads_the_hero_out_from_behind_the_parked_cars()
    {
        _session.RunUntil(() => Registry.InControl == Guide.Practice, MostSecondsToPractice);
        // The lengths of these two presses decide where the hero ends up, so a change of walking
        // speed can move him away from the spot that the angle below belongs to.
        _session.Press(Key.D, seconds: 0.35f);
        _session.Press(Key.S, seconds: 1);
        Assert.InRange(Registry.Hud.WayArrow.LocalAngle, 45, 135);
    }

    [Theory]
    [InlineData("stick", true)]
    [InlineData("fight", true)]
    [InlineData("won", false)]
    [InlineData("film", false)]
    public void A_restart_begins_the_tutorial_anew_until_the_fight_is_won(string moment, bool beginsAnew)
    {
        // The moment is reached by real play, not set up by hand. "film" has no arm of its own and
        // falls to the last one.
        new TestPlayer(_session).PlayUntil(() =>
            moment switch
            {
                "stick" => Registry.InControl == Guide.Practice,
                "fight" => TestPlayer.Living.Any(monster => monster.Stats.curHp < monster.Stats.maxHp),
                "won" => Player.getCurAreaId() == Player_in_area_id.area1,
                _ => Registry.Hud.filmBars.Active,
            }
        );
        _session.Restart();
        // Right after the restart, a tutorial that begins anew shows in the controls not yet being
        // with the player.
        Assert.Equal(beginsAnew, Registry.InControl != Guide.Player);

        new TestPlayer(_session).PlayUntil(() => Registry.InControl == Guide.Player);
        // However often the tutorial was begun, the hero must own exactly one first blade, so a
        // repeated start may not hand out a second.
        Assert.Equal(ItemKey.FirstBlade, Player.Weapons.InHand?.Item.Key);
        Assert.Equal(1, Player.Bag.getItemCount(ItemKey.FirstBlade));
        Assert.Empty(TestPlayer.Living);
    }
}
