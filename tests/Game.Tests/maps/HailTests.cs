/*
 * Follows a hero who runs past a letter that has to be heard. The scene takes control at once but
 * waits for the words being spoken, then brings him before the letter, and a second visit stays
 * silent. ComeToTown prepares both visits in the same way.
 */
using System.Numerics;
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class HailTests : ModeMap
{
    private static readonly Vector2 Street = new(17, 5.4f),
        FarDownTheStreet = new(26, 5.4f);

    private static M_Can_Talk Letter => Map.AllBelow<M_Can_Talk>().Single(point => point.talk == "map4_letter");

    private void ComeToTown()
    {
        // The detour through the camp makes sure that the town is entered anew, even when the hero
        // is already there.
        Travel(MapId.Camp);
        Travel(MapId.MillTown);
        Session.RunUntil(() => MapScenes.IsOn(MapId.MillTown));
        foreach (var fight in Map.AllBelow<SpawnArea>())
            fight.Object.Active = false;
        Session.RunUntil(() => Registry.curVMapService_Main!.Words.IsIdle);
        Registry.playerViewJs!.setPlayerPos(Street, Company.All);
    }

    [Fact]
    public void Who_runs_past_is_brought_before_the_speaker_once_all_have_finished_and_hears_it_only_once()
    {
        ComeToTown();
        // The line lasts four seconds and one has passed, so it is still being heard when the hero
        // runs by.
        Registry.curVMapService_Main!.Words.Add(new PassingWords.Line("借过。", Seconds: 4));
        Session.Run(1);
        var hero = Registry.playerViewJs!;
        // The mech and the shield are put on so that the story has something to take off before it
        // begins.
        hero.EnterMech();
        hero.openSkillBlockEffect(rate: 1);
        Tester.WalkTo(FarDownTheStreet, until: () => Registry.InControl == Guide.Scene);
        Assert.Equal((false, "借过。"), (Hud.isPlayingStory, Hud.storyTxt.Text));

        Session.RunUntil(() => Hud.isPlayingStory);
        Assert.False(hero.IsMech || hero.skillBlockShineEffect.Active);
        Assert.InRange(Vector2.Distance(Registry.playerViewJs!.Position, Letter.Position), 0, 1.4f);
        Assert.Equal("home", Registry.House?.Object.Name); // it lies on the table there
        Tester.PlayUntil(() => !Hud.isPlayingStory);
        Session.Run(1);
        Assert.False(Hud.btnTalk.Active);

        ComeToTown();
        Tester.WalkTo(Letter.Position);
        Session.Run(1);
        Assert.False(Hud.isPlayingStory || Registry.TalkInReach == Letter);
    }
}
