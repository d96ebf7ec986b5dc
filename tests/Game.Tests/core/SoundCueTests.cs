/*
 * Checks which sounds the game starts, and when it holds them back, by calling the sound helpers
 * directly and reading the voices of a silent test game. Most tests compare Heard, the names of
 * the voices that are still meant to sound, with the expected names in order. Others count starts,
 * read the position of the music or add up the samples that a listener receives. Sounds are tied
 * to scene objects, so a second object shows that a limit holds for each source and not for the
 * whole game.
 */
using Engine;

namespace EmberWilds.Tests;

public sealed class SoundCueTests : IDisposable
{
    private readonly TestGame _game = new();
    private readonly SceneObject _somebody;

    public SoundCueTests() => _somebody = new SceneObject(_game.World, "somebody");

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// A voice that is fading out counts as ended, so a stop or a replacement shows here at once,
    /// without waiting for the fade.
    /// </summary>
    private string[] Heard => [.. _game.World.Sounds.Voices.Where(v => !v.IsFadingOut).Select(v => v.Name)];

    /// <summary>The boss and the second dog wear armour, and the others bleed.</summary>
    [Theory]
    [InlineData(Monster_All_Pb.boss1, MonsterHit.BulletTag, "tie_gun_hurt")]
    [InlineData(Monster_All_Pb.dog2, MonsterHit.BulletTag, "tie_gun_hurt,dog_hurt")]
    [InlineData(Monster_All_Pb.dog2, MonsterHit.BlowTag, "destroy_near_hurt_normal,dog_hurt")]
    [InlineData(Monster_All_Pb.dog, MonsterHit.BulletTag, "dog_hurt,monster_hurt_fly_blood")]
    [InlineData(Monster_All_Pb.dog, null, "monster_hurt_fly_blood")]
    public void The_sound_of_a_hit_depends_on_its_target(Monster_All_Pb kind, string? attacker, string heard)
    {
        EventSounds.playMonsterHurtAudio(
            kind,
            _somebody,
            attacker == null ? null : new SceneObject(_game.World, "attacker") { Tag = attacker }
        );
        // Part of a hit is heard only after some frames: the blood of a dog hit by a bullet is
        // listed here, but is missing in the next test, which runs no frame.
        for (int i = 0; i < 8; i++)
            _game.World.Frame(Clock.StepSeconds);
        Assert.Equal(heard.Split(','), Heard);
    }

    [Fact]
    public void A_monster_that_is_hit_by_several_bullets_in_a_row_cries_once()
    {
        var bullet = new SceneObject(_game.World, "bullet") { Tag = MonsterHit.BulletTag };
        var other = new SceneObject(_game.World, "other");
        // Three hits land on one target and one on another, which gives two cries. The last hit is
        // silent although another target was hit in between, so the limit is kept for each target.
        foreach (var hit in new[] { _somebody, _somebody, other, _somebody })
            EventSounds.playMonsterHurtAudio(Monster_All_Pb.dog, hit, bullet);
        Assert.Equal(["dog_hurt", "dog_hurt"], Heard);
    }

    [Theory]
    [InlineData(Monster_All_Pb.rnd_area_monster, "hand_shoot")]
    [InlineData(Monster_All_Pb.dog, "dog_dead,hand_shoot")]
    [InlineData(Monster_All_Pb.tank, "tank_dead")]
    [InlineData(Monster_All_Pb.boss9, "")]
    [InlineData(Monster_All_Pb.robot_2, "")]
    public void A_dying_monster_bursts_with_a_soft_sound_unless_it_is_made_of_metal(
        Monster_All_Pb kind,
        string heard
    )
    {
        EventSounds.playMonsterDeadAudio(kind, _somebody);
        Assert.Equal(heard, string.Join(',', Heard));
    }

    [Fact]
    public void All_warnings_of_one_blow_make_a_single_sound()
    {
        var other = new SceneObject(_game.World, "other");
        // The circles lie at different places but belong to one owner, so they make one sound. The
        // circle of the other owner adds the second.
        for (int i = 0; i < 3; i++)
            Warnings.Circle(_somebody, new(i, 0), radius: 1, seconds: 1);
        Warnings.Circle(other, new(0, 0), radius: 1, seconds: 1);
        Assert.Equal(["blow_coming", "blow_coming"], Heard);
    }

    [Fact]
    public void The_heros_heart_is_heard_when_his_health_is_low_and_slows_down_after_the_last_hit()
    {
        var wounds = new Wounds();
        // Counts the sounds begun in ten seconds of made-up time. Beat is given the time as an
        // argument, so no frame has to run.
        int Beats(float health, float from)
        {
            int before = _game.World.Sounds.PlayCount;
            for (float now = from; now < from + 10; now += 0.1f)
                wounds.Beat(health, now);
            return _game.World.Sounds.PlayCount - before;
        }
        // The hit at second 0 is the one that the beats slow down after: 7 to 12 beats in the
        // first ten seconds, but only 4 to 6 from second 100 on.
        wounds.Cry(_somebody, share: 0.3f, now: 0);
        // A share of exactly 0.2 is still silent, and 0.19 is low enough for the heart to be
        // heard.
        Assert.Equal(0, Beats(health: 0.2f, from: 0));
        Assert.InRange(Beats(health: 0.19f, from: 0), 7, 12);
        Assert.InRange(Beats(health: 0.19f, from: 100), 4, 6);
    }

    [Fact]
    public void In_a_crowd_one_monster_in_five_is_heard()
    {
        // In the secret realm, monsters come in crowds
        Registry.IsInSecretRealm = true;
        int heard = 0;
        for (int i = 0; i < 1000; i++)
        {
            EventSounds.playMonsterAttackAudio(Monster_All_Pb.dog, _somebody);
            // Counted before the voices are stopped. Stopping them in every round keeps one cry
            // from being counted again in the next.
            heard += Heard.Length;
            _game.World.Sounds.StopAll();
            _game.World.Frame(0.1f);
        }
        // One in five of 1000 attacks is 200. The choice is random, so the range leaves 50 on
        // either side.
        Assert.InRange(heard, 150, 250);
    }

    [Fact]
    public void In_a_crowd_monsters_still_cry_before_every_shot()
    {
        Registry.IsInSecretRealm = true;
        for (int i = 0; i < 50; i++)
        {
            // The crowd that silences most attack cries has no effect here: each of the 50 calls
            // must leave exactly one voice.
            EventSounds.CryBeforeShot(Monster_All_Pb.dog, _somebody);
            Assert.Single(Heard);
            _game.World.Sounds.StopAll();
            _game.World.Frame(0.1f);
        }
    }

    [Theory]
    [InlineData(ItemKey.Gravel, "drop_stone")]
    [InlineData("stone12", "drop_equip")]
    [InlineData(ItemKey.Gold, "drop_coin")]
    [InlineData(ItemKey.LargeResearchSpeedUp, "drop_equip")]
    [InlineData("near1_2_1", "drop_mugun")]
    [InlineData("near3_2_1", "drop_gun")]
    [InlineData(ItemKey.Biscuit, "drop_yeguo")]
    public void A_dropped_item_lands_with_its_own_sound(string item, string sound) =>
        Assert.Equal(sound, EventSounds.LandingSound(item));

    [Fact]
    public void Every_sound_that_the_game_asks_for_exists()
    {
        // Has to run before the spoken lines are read from storySayDict below.
        EventSounds.intStorySayDict();
        // Collects the five sounds of every monster, the landing sound of every item, the spoken
        // lines and the air of the maps from 0 up to and including the shelter. An empty name
        // stands for no sound and is left out.
        var names = Enum.GetValues<Monster_All_Pb>()
            .Select(MonsterSounds.Of)
            .SelectMany(s => new[] { s.Call, s.Hurt, s.Dead, s.Attack, s.Shoot })
            .Concat(GdeRootUtil.ItemRoot.Keys.Select(EventSounds.LandingSound))
            .Concat(EventSounds.storySayDict.Values)
            .Concat(Enumerable.Range(0, MapId.Shelter + 1).Select(Surroundings.AirOf))
            .Where(n => n.Length > 0)
            .Distinct();
        Assert.DoesNotContain(names, name => !_game.World.Sounds.LoadBank(name));
    }

    [Fact]
    public void Music_and_ambience_cannot_be_stopped_just_after_an_advert()
    {
        Audio_Util.PlayMusic("game_bg_1", volume: 0.3f);
        Audio_Util.PlayAmbienceSound("rain_loop", volume: 0.5f);
        Assert.Equal(
            Audio_Util.MusicVolume,
            Assert.Single(_game.World.Sounds.Voices, v => v.Name == "game_bg_1").Volume
        );

        // While this is set, all four ways of stopping leave both voices playing. It must be
        // cleared again before the last StopAll can work.
        Registry.IsAdvertJustOver = true;
        Audio_Util.StopMusic();
        Audio_Util.StopAmbienceSound(fadeSeconds: 0.1f);
        Audio_Util.Stop("rain_loop");
        Audio_Util.StopAll();
        Assert.Equal(["game_bg_1", "rain_loop"], Heard);

        Registry.IsAdvertJustOver = false;
        Audio_Util.StopAll();
        Assert.Empty(Heard);
    }

    /// <summary>
    /// The piece plays for 4 seconds and fades for 1, so it stops at second 5. After 1 more second
    /// of silence it goes on from there, and after 10 it begins anew. The tolerance of 0.2 covers
    /// the 0.1 seconds that run after the restart.
    /// </summary>
    [Theory]
    [InlineData(1, 5)]
    [InlineData(10, 0)]
    public void Music_that_comes_back_at_once_goes_on_where_it_was(float silence, float from)
    {
        const string Piece = "game_bg_1";
        // With a listener the game waits for the samples of the music
        _game.World.Sounds.Listener = _ => { };
        Audio_Util.PlayMusic(Piece, volume: 1);
        _game.Run(4);
        Audio_Util.StopMusic(fadeSeconds: 1);
        _game.Run(1 + silence);
        Audio_Util.PlayMusic(Piece, volume: 1);
        _game.Run(0.1f);
        var music = Assert.IsType<MusicVoice>(Assert.Single(_game.World.Sounds.Voices));
        Assert.Equal(from, music.Seconds, 0.2f);
    }

    [Fact]
    public void The_music_gets_louder_in_a_fight_and_calms_down_after_it()
    {
        double power = 0;
        // The sum of the squared samples measures loudness. It is set back to zero just before the
        // music starts, so only the five seconds after that count.
        _game.World.Sounds.Listener = heard => power += heard.ToArray().Sum(sample => sample * sample);
        double HearBeginning(bool isFight)
        {
            Audio_Util.StopAll();
            // The long silence makes the piece begin at its start again, so that each measurement
            // covers the same stretch of music.
            _game.Run(10);
            power = 0;
            Audio_Util.PlayMusic("game_bg_1", volume: 1);
            if (isFight)
                EventSounds.PlayFightMusic();
            _game.Run(5);
            return power;
        }
        double calm = HearBeginning(isFight: false);
        Assert.InRange(HearBeginning(isFight: true) / calm, 1.3, 10);
        // The third measurement matches the first within one percent, so nothing of the fight is
        // left in the music.
        Assert.Equal(1, HearBeginning(isFight: false) / calm, 0.01);
    }

    [Fact]
    public void A_new_spoken_line_ends_the_one_before()
    {
        EventSounds.storySayDict = new() { ["a"] = "m1152", ["b"] = "m1153" };
        EventSounds.playStoryAudio("a");
        // A key without a line leaves the current voice alone. Only a line that exists replaces
        // it.
        EventSounds.playStoryAudio("nobody says this");
        Assert.Equal(["m1152"], Heard);
        EventSounds.playStoryAudio("b");
        Assert.Equal(["m1153"], Heard);
    }
}
