namespace Engine;

/// <summary>Moves the camera from one place of the scene to the next, holds it there, and then lets it follow its target again.</summary>
public sealed class Cinematic : Component
{
    public SceneObject[] Targets { get; set; } = [];

    /// <summary>The seconds on the way to each target. When the list is too short, its last value counts for the rest.</summary>
    public float[] Travel { get; set; } = [1];

    /// <summary>Seconds for which the camera rests at each target; a short list repeats its last value.</summary>
    public float[] Hold { get; set; } = [1];

    /// <summary>Half of the height that the camera shows at the targets; 0 = the same height as before.</summary>
    public float HalfHeight { get; set; }

    private float _usualHalfHeight,
        _playedAt;
    private bool _isAhead,
        _turnsBack;

    public bool IsPlaying { get; private set; }

    public void Play()
    {
        if (IsPlaying && !_isAhead)
            return;
        (_isAhead, _playedAt) = (false, Clock.Now);
        Begin();
    }

    /// <summary>Sends the camera to the first target ahead of time.</summary>
    public void GoAhead()
    {
        if (IsPlaying)
            return;
        _isAhead = true;
        Begin();
    }

    /// <summary>Sends the camera back after <see cref="GoAhead"/>, when the cinematic isn't played after all.</summary>
    public void TurnBack() => (_turnsBack, _isAhead) = (_isAhead, false);

    private void Begin()
    {
        if (IsPlaying || Targets.Length == 0)
            return;
        (IsPlaying, _turnsBack) = (true, false);
        World.Routines.Run(this, Steps());
    }

    private IEnumerator<float> Steps()
    {
        var camera = World.Camera;
        bool followed = camera.Follows;
        camera.Follows = false;
        _usualHalfHeight = camera.HalfHeight;
        for (int i = 0; i < Targets.Length; i++)
        {
            if (!Targets[i].Exists)
                continue;
            foreach (float wait in MoveTo(Targets[i], At(Travel, i), HalfHeight))
                yield return wait;
            while (_isAhead)
                yield return Routines.NextFrame;
            if (_turnsBack)
                break;
            yield return i == 0 ? SecondsAtFirst : At(Hold, i);
        }
        if (followed && camera.Target is { Exists: true } home)
            foreach (float wait in MoveTo(home, At(Travel, Targets.Length), _usualHalfHeight))
                yield return wait;
        GiveCameraBack(followed);
    }

    /// <summary>The seconds of rest at the first target.</summary>
    private float SecondsAtFirst => Math.Max(_playedAt + At(Travel, 0) + At(Hold, 0) - Clock.Now, 0);

    private IEnumerable<float> MoveTo(SceneObject target, float seconds, float halfHeight)
    {
        var camera = World.Camera;
        var (from, before) = (camera.Position, camera.HalfHeight);
        for (float at = 0; at < seconds; at += Clock.Delta)
        {
            float share = Easing.Apply(Ease.InOutSine, at / seconds);
            Zoom(float.Lerp(before, halfHeight, share));
            camera.Position = Vector2.Lerp(from, camera.PositionToShow(target), share);
            yield return Routines.NextFrame;
        }
        Zoom(halfHeight);
        camera.Position = camera.PositionToShow(target);
    }

    /// <summary>Changes how much the camera sees.</summary>
    private void Zoom(float halfHeight)
    {
        if (HalfHeight > 0)
            World.Camera.HalfHeight = halfHeight;
    }

    private static float At(float[] list, int i) => list.Length == 0 ? 0 : list[Math.Min(i, list.Length - 1)];

    private void GiveCameraBack(bool followed)
    {
        IsPlaying = false;
        World.Camera.Follows = followed;
    }

    protected internal override void OnDisable()
    {
        if (!IsPlaying)
            return;
        World.Routines.StopAll(this);
        Zoom(_usualHalfHeight);
        GiveCameraBack(followed: true);
    }
}
