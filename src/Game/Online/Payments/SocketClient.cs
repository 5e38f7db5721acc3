using System.Collections.Concurrent;

namespace Tovik.Game;

/// <summary>The connection on which the server tells of paid orders. What arrives waits in a queue until the game takes it.</summary>
public sealed class SocketClient
{
    private readonly ConcurrentQueue<string> complaints = new();
    private ConcurrentQueue<string> receiveBufferList = new();
    private SocketLine? line;
    private string m_Session = "";
    private string urlPort_Long = "";

    public static SocketClient Instance => Global.Of<SocketClient>();

    /// <summary>A server without doors names no address.</summary>
    public bool IsOffered => CommonParam.isOpenSocket && urlPort_Long != "";

    /// <summary>Connected, or on the way there.</summary>
    public bool IsOpen => line is { Ended: false };

    /// <summary>Takes what a login has answered. Its balances hold whatever the old connection still had to tell.</summary>
    public void SetServerUrl(string session, string serverUrl)
    {
        Close();
        (m_Session, urlPort_Long, receiveBufferList) = (session, serverUrl, new());
    }

    public void ConnectSocket()
    {
        if (IsOffered && !IsOpen)
            line = new(urlPort_Long, ServerSystem.Instance.Settings.preamble, Greet(Frame.LogIn), receiveBufferList, complaints);
    }

    public void ReConnectSocket()
    {
        Close();
        ConnectSocket();
    }

    public void Close()
    {
        line?.Dispose();
        line = null;
    }

    /// <summary>The heartbeat.</summary>
    public void S12002() => line?.Send(Greet(Frame.Heartbeat));

    /// <summary>The oldest message, or null.</summary>
    public string? UpdateReceive()
    {
        while (complaints.TryDequeue(out var complaint))
            Debugger.Log(complaint);
        return receiveBufferList.TryDequeue(out var text) ? text : null;
    }

    /// <summary>Returns when no greeting waits for its answer: a world that runs faster than real time calls it before each frame.</summary>
    public void Settle() => line?.Settle();

    private Frame Greet(int opCode) => new(opCode, ServerSystem.Instance.Settings.Cipher.AesEncrypt(Wire.Write(new Greeting(m_Session, opCode))));
}
