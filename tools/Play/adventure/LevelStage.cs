using System.Numerics;
using ContentBuild.Levels;
using EmberWilds;
using EmberWilds.KorruEngine;
using EmberWilds.Rehearsal;
using Engine;

namespace Play;

/// <summary>A level in a world of its own, without the main game around it.</summary>
internal sealed class LevelStage : IDisposable
{
    private const int MostFramesToBegin = 200;

    private readonly int _health;

    public World World { get; }

    /// <summary>The adventure's hero.</summary>
    public KorruActor Duzu => GameManager.Instance.player!;
    private KorruPhysics Body => Duzu.slots.physicsObject!;

    public LevelStage(int level, Game_Adventure_Type difficulty, string flag = LivesManager.FirstFlag)
    {
        Session.Statics.Reset();
        World = GameWorld.Make(new WorldSetup(Folders.Content));
        Registry.AdventureMode = difficulty;
        World.Interface.Root.Add(new UILoadRoot());
        World.Scenes.Make("holder").Add(new GameLoadScene());
        string name = LevelSource.NameOf(level);
        World.Scenes.Declare(name, TrialLevel.Make(File.ReadAllText(LevelSource.FileOf(level))));
        World.Scenes.Load(name);
        LivesManager.Instance.lastCheckpointID = flag;
        for (int frames = 0; KorruSceneManager.Instance.isLoadingNewScene; frames++)
            if (frames < MostFramesToBegin)
                Frame();
            else
                throw new RehearsalException($"level {level} doesn't begin");
        _health = Duzu.hp!.current;
    }

    public void Frame() => World.Frame(Clock.StepSeconds);

    /// <summary>A place in duzu's body that is never inside a wall.</summary>
    public Vector2 Belly => Duzu.slots.collider!.Middle - new Vector2(0, 0.1f);

    public IEnumerable<T> AllOf<T>()
        where T : Component =>
        KorruSceneManager.Instance.InLevel<T>().Where(static thing => thing.Object.ActiveInHierarchy);

    private const int LeastHealthOfBoss = 5;

    public IEnumerable<Enemy> Bosses =>
        AllOf<Enemy>().Where(static enemy => enemy.hp!.max >= LeastHealthOfBoss);

    public bool IsUnhurt => Duzu is { isDead: false } && Duzu.hp!.current >= _health;

    public bool IsSwimming => Duzu.waterProperties.isInWater;

    /// <summary>Whether duzu can take his time without falling.</summary>
    public bool IsSafe => Body.IsOnSurface() || IsSwimming || Duzu.slots.controller!.StateID() == "Ladder";

    /// <summary>Returns a number for the present situation. In two situations with the same number, the same keystrokes lead to nearly the same result.</summary>
    public int SituationKey()
    {
        const float near = 7,
            sight = 20,
            rise = 4;
        HashCode code = new();
        var at = Duzu.Position;
        code.Add(
            (MathF.Round(at.X * 2), MathF.Round(at.Y * 2), MathF.Round(Body.properties.velocity.Y / rise))
        );
        code.Add(Duzu.slots.controller!.Object.Find<JumpState>()?.currentJump);
        code.Add(World.Input.IsDown(Key.Space));
        if (DialogueManager.Instance is { isDialogueActive: true, textBox: { } talk })
            code.Add(talk.isCloseEnabled ? 0 : World.Clock.Now); // while the text of a talk appears, nothing else changes, so the time has to count
        if (Duzu.slots.controller.currentState is GroundPoundState pound)
            code.Add((pound.currentHoverFrame, pound.currentStunFrame));
        if (Duzu is Booster { attacks.subweaponAttackSet: { allowFastToggle: true } tools })
            code.Add(tools.currentAttack);
        if (Body.properties.FloorAcceleration.X != 0)
            code.Add(MathF.Round(Body.properties.velocity.X / rise)); // on ice, speed matters long before the place changes
        foreach (
            var bodies in (ReadOnlySpan<List<KorruPhysics>>)
                [PhysicsManager.Instance.physicsMovers, PhysicsManager.Instance.physicsObjects]
        )
        foreach (var body in bodies)
            if (body != Body && (body.Position - at).Length() < near)
                code.Add(
                    (
                        MathF.Round(body.Position.X),
                        MathF.Round(body.Position.Y),
                        body.properties.velocity.X > 0
                    )
                );
        if (Bosses.Any(boss => !boss.isDead && (boss.Position - at).Length() < sight))
            code.Add(MathF.Round(World.Clock.Now * 5)); // near a boss, the time counts, too
        return code.ToHashCode();
    }

    public void Dispose()
    {
        World.Dispose();
        Session.Statics.Reset();
    }
}
