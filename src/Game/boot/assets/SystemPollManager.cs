/*
 * Holds the running operations in a component that Instance makes on first use, and drops each one
 * when its Poll returns false.
 */
namespace EmberWilds;

/// <summary>Polls running operations every frame.</summary>
[NoScripts]
public sealed class SystemPollManager : Component
{
    private static SystemPollManager? m_Instance;
    private readonly List<ISystemPoll> m_Polls = [];

    public static SystemPollManager Instance =>
        m_Instance is { Exists: true } made
            ? made
            : m_Instance = World.Current.Scenes.Make(nameof(SystemPollManager)).Add<SystemPollManager>();

    public void Add(ISystemPoll poll) => m_Polls.Add(poll);

    protected override void Start()
    {
        // A second component destroys its own object, so that the first keeps its list.
        if (m_Instance is { Exists: true } other && other != this)
            Object.Destroy();
        else
        {
            m_Instance = this;
            World.Scenes.Keep(Object);
        }
    }

    protected override void OnDestroy()
    {
        if (m_Instance == this)
            m_Instance = null;
    }

    protected override void Update()
    {
        // Goes backwards, so that RemoveAt shifts only entries already polled. Operations added
        // during a poll wait for the next frame.
        for (int i = m_Polls.Count - 1; i >= 0; i--)
            if (!m_Polls[i].Poll())
                m_Polls.RemoveAt(i);
    }
}
