/*
 * Plays adventure levels through the session's taps and keys. Enter or GoOn opens a level and
 * waits until its player exists, which Run needs. Run holds D and lets Jump decide about Space
 * before each frame, until the result appears.
 */
using EmberWilds.KorruEngine;
using static EmberWilds.KorruEngine.TagLayerHelper;

namespace EmberWilds.Rehearsal;

/// <summary>Runs through the adventure's levels to the right, and jumps before holes and at walls. He knows two jumps and two keys.</summary>
public sealed class AdventurePlayer(Session session)
{
    private const int LevelsOnPage = 15;
    private const float LooksAhead = 1.1f,
        LooksDown = 4,
        MostSeconds = 60;

    private static V_Game_Adventure_UI Window => MyGameGolbal.vGameAdventureUIRoot!;
    private static KorruActor Duzu => GameManager.Instance.player!;
    private static KorruPhysics Body => Duzu.slots.physicsObject!;

    /// <summary>From the machine in the game room into a level.</summary>
    public void Enter(int level, Game_Adventure_Type track)
    {
        session.Talk(System_Name_All.game_jump);
        if (track == Game_Adventure_Type.difficult)
            session.Tap("difficult_map__btn");
        // Pages count from 1 with 15 levels each: level 15 is on page 1, level 16 on page 2. The
        // loop only turns left, so the window must open on the wanted page or a later one.
        while (Window.helper.curIndex > (level - 1) / LevelsOnPage + 1)
        {
            session.Tap("left_page_btn");
            session.RunUntil(() => !Window.helper.isPlay);
        }
        session.Tap($"UI_AdventureItem[{level - 1}]/unlock_img");
        session.Tap("enter_map_btn");
        WaitForLevel();
    }

    public void GoOn()
    {
        session.Tap("next_chapter_btn");
        // The old level's player still exists after the tap, so WaitForLevel could return at once
        // if loading hadn't been seen to begin.
        session.RunUntil(() => KorruSceneManager.Instance.isLoadingNewScene);
        WaitForLevel();
    }

    private void WaitForLevel() =>
        session.RunUntil(() => GameManager.Instance.player != null && !KorruSceneManager.Instance.isLoadingNewScene);

    /// <summary>Until the result is shown.</summary>
    public void Run()
    {
        session.World.Input.Press(Key.D);
        session.BeforeFrame += Jump;
        try
        {
            session.RunUntil(() => Window.result_main.Active, MostSeconds, "duzu comes to the letter box");
        }
        finally
        {
            // Also done after a failure, so that no held key or handler reaches whatever the
            // session does next.
            session.BeforeFrame -= Jump;
            session.World.Input.Release(Key.D);
            session.World.Input.Release(Key.Space);
        }
    }

    /// <summary>
    /// Holds Space from take-off until the rise is over, then releases it so that it can be pressed
    /// again. In the air, the second press waits for a fall faster than 2.
    /// </summary>
    private void Jump()
    {
        if (Clock.Scale <= 0 || !Duzu.Object.ActiveInHierarchy)
            return;
        var input = session.World.Input;
        bool needsHeight = Body.properties.isAgainstRightWall || !IsGround(LooksAhead);
        if (input.IsDown(Key.Space))
        {
            if (!Body.IsOnSurface() && Body.properties.velocity.Y <= 0)
                input.Release(Key.Space);
        }
        else if (needsHeight && (Body.IsOnSurface() || Body.properties.velocity.Y < -2))
            input.Press(Key.Space);
    }

    /// <summary>
    /// Looks straight down from a point ahead of the player. Ground up to 4 below counts, so he
    /// walks off low steps and jumps only before deeper drops.
    /// </summary>
    private bool IsGround(float ahead) =>
        session.World.Contacts.Cast(
            Duzu.Position + new Vector2(ahead, 0),
            -Vector2.UnitY,
            LooksDown,
            session.World.ContactLayers.Mask(Layer_name.Terrain, Layer_name.OneWayPlatform),
            out _
        );

    private Clock Clock => session.World.Clock;
}
