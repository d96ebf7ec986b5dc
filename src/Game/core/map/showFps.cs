/*
 * Counts frames against the real clock and writes the rate, rounded up, into a label that exists
 * while the component is enabled.
 */
namespace EmberWilds;

public class showFps : Component
{
    public float m_LastUpdateShowTime,
        m_UpdateShowDeltaTime = 0.01f,
        m_FPS;
    public int m_FrameUpdate;

    private Label? _label;

    protected override void Start() => m_LastUpdateShowTime = Clock.RealNow;

    protected override void OnEnable()
    {
        // The label hangs under the interface root and not under this object, so OnDisable has to
        // destroy it.
        var o = new SceneObject(World, nameof(showFps), World.Interface.Root);
        _label = o.Add(
            new Label
            {
                Style = new(Face.Bold, Size: 16.7f),
                Align = Align.Left,
                Place = new() { At = default, Top = 0 },
            }
        );
    }

    protected override void OnDisable() => _label?.Object.Destroy();

    protected override void Update()
    {
        m_FrameUpdate++;
        float seconds = Clock.RealNow - m_LastUpdateShowTime;
        if (seconds < m_UpdateShowDeltaTime)
            return;
        // At 0.004 seconds a frame, the third frame passes the limit of 0.01, and 3 / 0.012 gives
        // 250.
        m_FPS = m_FrameUpdate / seconds;
        (m_FrameUpdate, m_LastUpdateShowTime) = (0, Clock.RealNow);
        _label!.Text = $"FPS: {MathF.Ceiling(m_FPS)}";
        _label.Arrange();
    }
}
