namespace Tovik.Game;

/// <summary>Keeps the payment socket alive, and brings each paid order to whoever waits for it.</summary>
public sealed class SocketClientControl : Component
{
    private const float HeartEvery = 30;
    private const float HeartPatience = 5;

    private readonly Dictionary<string, (string Tag, Action<List<PropItem>> Won)> waiting = [];
    private readonly HashSet<string> delivered = [];
    private SocketClient client = null!;
    private float heartTime = float.PositiveInfinity;
    private Routine? heartbeat;

    public static SocketClientControl Instance => Global.Lasting<SocketClientControl>("SCControl");

    /// <summary>The server has acknowledged the socket's login, or its last heartbeat.</summary>
    public bool isClientSocket { get; private set; }

    protected override void OnWake() => client = SocketClient.Instance;

    protected override void OnFrame()
    {
        if ((heartTime -= RealTime.Delta) <= 0)
            Beat();
        if (client.UpdateReceive() is { } message)
            Take(message);
    }

    protected override void OnAppQuit() => client.Close();

    protected override void OnDestroy() => client.Close();

    /// <summary>For a new main scene: the screens that waited for orders went with the old one.</summary>
    public void ConnectSocket()
    {
        waiting.Clear();
        if (!client.IsOpen)
            ReConnectSocket();
    }

    public void ReConnectSocket()
    {
        heartbeat?.Stop();
        (isClientSocket, heartTime) = (false, HeartEvery);
        client.ReConnectSocket();
    }

    /// <summary>Waits for a money order: <paramref name="cb"/> gets its items once they are booked.</summary>
    public void CreateOrderClick(string orderId, string tag, Action<List<PropItem>> cb)
    {
        waiting[orderId] = (tag, cb);
        // The server keeps what is paid meanwhile, and tells of it after the socket's login.
        if (!client.IsOpen)
            ReConnectSocket();
    }

    public bool Awaits(string orderId) => waiting.ContainsKey(orderId);

    /// <summary>Books a paid order, once, and tells whoever waits for it. What comes after a restart is celebrated here.</summary>
    public void Deliver(OrderPush order)
    {
        if (!delivered.Add(order.orderId))
            return;
        Requests.Instance.NoteChange();
        var isAwaited = waiting.Remove(order.orderId, out var buyer);
        Claims.Book(order, isAwaited ? buyer.Tag : "RepairOrder");
        WindowNodeControl.Book(order);
        var won = Claims.Listed(order.items);
        if (!isAwaited)
        {
            Claims.Celebrate(won);
            return;
        }
        WaitingTip.Close();
        buyer.Won.Raise(won);
    }

    private void Beat()
    {
        if (!client.IsOpen)
        {
            ReConnectSocket();
            return;
        }
        (isClientSocket, heartTime) = (false, HeartEvery);
        client.S12002();
        heartbeat = Delay.DelayInvoke(this, CheckBeat, HeartPatience, timeScale: false);
    }

    private void CheckBeat()
    {
        heartbeat = null;
        if (isClientSocket)
            return;
        Debugger.Log("NewConnectSocket Set");
        ReConnectSocket();
    }

    private void Take(string message)
    {
        try
        {
            var answer = Wire.Read<Answer>(message);
            if (answer.opCode is Frame.LogIn or Frame.Heartbeat)
                isClientSocket = true;
            else if (answer is { opCode: Frame.OrderPaid, body: not "" })
                Deliver(Wire.Read<OrderPush>(ServerSystem.Instance.Settings.Cipher.AesDecrypt(answer.body)));
        }
        catch (FormatException error)
        {
            Debugger.LogError($"接收数据异常：{error.Message}");
        }
    }
}
