/*
 * Lets an AI act on things around it: animations, functions of other components, sound and music,
 * and the level as a whole. In each action a type field chooses what happens, and the other fields
 * count only for some of the choices. A choice whose object or text is missing does nothing, but
 * the action still ends. The actions don't wait for an animation or a fade, so a sequence goes on
 * at once.
 */
namespace EmberWilds.KorruEngine;

public sealed class PlayAnimationAction : KorruAIAction
{
    public enum PlayType
    {
        PlayNew,
        StopCurrent,
    }

    public enum LoopType
    {
        Single,
        Looping,
    }

    public PlayType playType;

    /// <summary>
    /// Used only with PlayNew; StopCurrent ignores both the name and the loop type.
    /// </summary>
    public string animation = "";
    public LoopType loopType;
    public TargetType targetType;
    public KorruActor? otherActor;

    public override ActionType GetActionType() => ActionType.PlayAnimation;

    public override void Begin()
    {
        // The "else" branches belong to the inner "if", so if no actor or controller is found,
        // nothing is played or stopped.
        if (Choose(targetType, otherActor)?.slots.controller is { } controller)
            if (playType == PlayType.StopCurrent)
                controller.StopLoopingAnimation();
            else if (loopType == LoopType.Looping)
                controller.PlayLoopingAnimation(animation);
            else
                controller.PlaySingleAnimation(animation, willAllowAttacks: false);
        End();
    }
}

public sealed class CallFunctionAction : KorruAIAction
{
    public Component? callFunctionOnScript;
    public string methodName = "";

    public override ActionType GetActionType() => ActionType.CallFunction;

    public override void Begin()
    {
        // The method is given as text, so the compiler doesn't notice if it is renamed and this
        // name no longer fits.
        callFunctionOnScript?.After(seconds: 0, methodName);
        End();
    }
}

public sealed class AudioAction : KorruAIAction
{
    public enum MusicType
    {
        PlaySoundEffect,
        PlayMusic,
        PauseMusic,
        ChangeMusicTrack,
        SetMusicVolume,
        SetMusicLooping,
    }

    public MusicType musicType;
    public string audioClip = "";

    /// <summary>The volume of the music, but not of sounds.</summary>
    public float volume = 1;
    public bool willLoop;

    public override ActionType GetActionType() => ActionType.Audio;

    public override void Begin()
    {
        var music = KorruSoundManager.Instance;
        switch (musicType)
        {
            // The sound is played through the AI's actor, so without an actor it is left out. The
            // other cases go to the sound manager and need no actor.
            case MusicType.PlaySoundEffect:
                Actor?.PlaySound(audioClip);
                break;
            case MusicType.PlayMusic: // in spite of its name this silences the music, since it plays an empty track
                music.Play(track: "", willLoop: true, volume: 1);
                break;
            case MusicType.PauseMusic:
                music.Pause();
                break;
            // With an empty clip no case matches, and the music stays as it is. A new track gets a
            // volume of 1 and loops, whatever the fields volume and willLoop say.
            case MusicType.ChangeMusicTrack when audioClip.Length > 0:
                music.Play(audioClip, willLoop: true, volume: 1);
                break;
            case MusicType.SetMusicVolume:
                music.volume = volume;
                break;
            case MusicType.SetMusicLooping:
                music.SetLoop(willLoop);
                break;
        }
        End();
    }
}

/// <summary>Changes something for the whole level.</summary>
public sealed class SystemAction : KorruAIAction
{
    public enum SystemType
    {
        EnableSceneObject,
        EnablePlayerControl,
        ShakeScreen,
        LoadLevel,
    }

    public enum EnableType
    {
        Enable,
        Disable,
    }

    public SystemType systemType;

    /// <summary>
    /// Counts for scene objects and for the player's control, but not for shaking the screen or
    /// loading a level.
    /// </summary>
    public EnableType enableType;
    public SceneObject? objectToEnable;
    public string levelToLoad = "";

    public override ActionType GetActionType() => ActionType.System;

    public override void Begin()
    {
        bool on = enableType == EnableType.Enable;
        switch (systemType)
        {
            // Without an object no case matches, and the action just ends.
            case SystemType.EnableSceneObject when objectToEnable != null:
                objectToEnable.Active = on;
                break;
            // This case must stand before the next one, which has no condition and so takes what
            // is left, Disable. Both need at least one player in the list, since they take the
            // first by index.
            case SystemType.EnablePlayerControl when on:
                GameManager.Instance.players[0].RegainControl(KorruActor.DisableControlsType.Movement);
                break;
            case SystemType.EnablePlayerControl:
                GameManager.Instance.players[0].RemoveControl(KorruActor.DisableControlsType.Movement);
                break;
            case SystemType.ShakeScreen:
                LevelFeedback.AskForShakeInVain();
                break;
            case SystemType.LoadLevel:
                // End follows right after this call, so later actions of a sequence can still
                // begin after the level change has been asked for.
                KorruSceneManager.Instance.LoadSceneWithFadeOut(
                    levelToLoad,
                    fadeColor: Colour.Black,
                    willStartFreshFade: true,
                    willNextSceneFadeIn: true,
                    ScreenFade.FadeDuration.Medium
                );
                break;
        }
        End();
    }
}
