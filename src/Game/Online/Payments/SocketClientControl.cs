namespace Tovik.Game;

/// <summary>Keeps the payment socket alive, and brings each paid order to whoever waits for it.</summary>
public sealed class SocketClientControl : Component
{
    private const float HeartEvery = 30;
    private const float HeartPatience = 5;

    private readonly Dictionary<string, (Action<string> Grant, Action Success)> waiting = [];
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

    /// <summary>Waits for a money order: <paramref name="cb"/> gets the body with its items, and then <paramref name="success"/> runs.</summary>
    public void CreateOrderClick(string orderId, Action<string> cb, Action success)
    {
        waiting[orderId] = (cb, success);
        // The server keeps what is paid meanwhile, and tells of it after the socket's login.
        if (!client.IsOpen)
            ReConnectSocket();
    }

    /// <summary>Grants and books a paid order, once: through whoever waits for it, or else plainly.</summary>
    public void Deliver(string body)
    {
        var order = Wire.Read<OrderPush>(body);
        if (!delivered.Add(order.orderId))
            return;
        Requests.Instance.NoteChange();
        if (waiting.Remove(order.orderId, out var buyer))
        {
            buyer.Grant.Raise(body);
            WaitingTip.Close();
            buyer.Success.Raise();
            return;
        }
        ProbabilityDropMgr.Instance.Grant(order.items, "RepairOrder");
        if (ConfigAssetsMgr.Instance._payConfig.GetInfo(order.payId) is { } product)
            WindowNodeControl.Book(product);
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
                Deliver(ServerSystem.Instance.Settings.Cipher.AesDecrypt(answer.body));
        }
        catch (FormatException error)
        {
            Debugger.LogError($"接收数据异常：{error.Message}");
        }
    }
}
