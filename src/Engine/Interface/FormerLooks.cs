namespace Engine;

/// <summary>Keeps the former looks of widgets that have just been hidden or changed, while those looks fade.</summary>
internal sealed class FormerLooks(WidgetList shown)
{
    private const float FadeSeconds = 0.12f;

    public List<WidgetList.Fading> Fading { get; } = [];

    public void FadeHidden(SceneObject o)
    {
        if (shown.CopyOfShown(o) is not { Length: > 0 } look)
            return;
        Fading.RemoveAll(f => f.Object == o && !f.IsStillShown);
        Fading.Add(new(o, IsStillShown: false, o.Parent, look, ShareLeft: 1));
    }

    public bool FadeChanged(SceneObject o)
    {
        if (Fading.Exists(f => f.Object == o && f.ShareLeft == 1))
            return true;
        if (shown.CopyOfShown(o) is not { Length: > 0 } look)
            return false;
        Fading.Add(new(o, IsStillShown: true, o.Parent, look, ShareLeft: 1));
        return true;
    }

    public bool HasManyOf(SceneObject o) => Fading.Exists(f => f.Object == o && f.Shown.Length > 1);

    /// <summary>Ends the fading of an object that was hidden. Returns how much of it was still visible, from 0 to 1.</summary>
    public float TakeHidden(SceneObject o)
    {
        float left = 0;
        foreach (var fading in Fading)
            if (fading.Object == o && !fading.IsStillShown)
                left = fading.ShareLeft;
        Fading.RemoveAll(f => f.Object == o && !f.IsStillShown);
        return left;
    }

    public void Frame(float seconds)
    {
        for (int i = Fading.Count - 1; i >= 0; i--)
        {
            var fading = Fading[i];
            float left = fading.ShareLeft - seconds / FadeSeconds;
            if (left <= 0 || (!fading.IsStillShown && IsSeen(fading.Object)))
                Fading.RemoveAt(i);
            else
                Fading[i] = fading with { ShareLeft = left };
        }
    }

    private static bool IsSeen(SceneObject window) =>
        window is { Exists: true, Active: true } && window.Find<Widget>() is not { Alpha: 0 };
}
