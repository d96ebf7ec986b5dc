/*
 * Saves progress when something tagged as the player first enters the trigger, and raises the flag
 * to show it. The level and the id go through GameManager to LivesManager, and Start compares that
 * same pair, so the checkpoint saved last stands raised and does not fire again.
 */
using static EmberWilds.KorruEngine.TagLayerHelper;

namespace EmberWilds.KorruEngine;

/// <summary>A checkpoint of a level, shown as a flag. A player who has touched it begins there the next time.</summary>
public sealed class Checkpoint : Component
{
    private static readonly Vector2 Raised = new(0, 0.34f);

    /// <summary>
    /// Must differ between the checkpoints of one level, or all that share it would be raised
    /// together at the start.
    /// </summary>
    public string id = LivesManager.FirstFlag;

    public Direction.Horizontal playerSpawnDirection = Direction.Horizontal.Neutral;
    public SceneObject? flagSprite;
    public string activateSound = "";

    public bool hasBeenActivated;

    protected override void Start() => CheckForPriorActivation();

    public void CheckForPriorActivation()
    {
        var lives = LivesManager.Instance;
        if (
            lives.lastSavedScene != KorruSceneManager.Instance.GetCurrentLevel()
            || lives.lastCheckpointID != id
        )
            return;
        hasBeenActivated = true;
        RaiseFlag();
    }

    public void RaiseFlag()
    {
        if (flagSprite != null)
            (flagSprite.LocalScale, flagSprite.LocalPosition) = (Vector2.One, Raised);
    }

    protected override void OnTriggerEnter(Collider mine, Collider other)
    {
        if (other.Object.Tag != Tag_Name.Player || hasBeenActivated)
            return;
        if (activateSound.Length > 0)
            Audio_Util.Play(activateSound);
        hasBeenActivated = true;
        RaiseFlag();
        GameManager.Instance.SetSavedScene(KorruSceneManager.Instance.GetCurrentLevel(), id);
        var score = ScoreManager.Instance;
        score.SetScoreAtCheckpoint(score.score);
        // Comes last, when the checkpoint and the score are already in place.
        DataManager.Instance.Save();
    }
}
